import { DotLottieReact, DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import type { DotLottieReactProps } from '@lottiefiles/dotlottie-react';
import type { ComponentType } from 'react';

import { safari } from '@/lib/config';

import { ENGINE_URL } from './engine';

// By default the player loads its engine from a public address.
setWasmUrl(ENGINE_URL);

/**
 * A heavy library, so it is loaded with the first animation. Drawing a full-width frame takes too long for
 * the main thread, so a worker draws where the browser supports it. Safari's engine sometimes crashes when it does.
 */
export const DotLottieView = (
  'OffscreenCanvas' in globalThis && !safari() ? DotLottieWorkerReact : DotLottieReact
) as ComponentType<DotLottieReactProps>;
