import '../animations/engine';

import { DotLottieReact, DotLottieWorkerReact } from '@lottiefiles/dotlottie-react';
import type { DotLottieReactProps } from '@lottiefiles/dotlottie-react';
import type { ComponentType } from 'react';

/**
 * Heavy, so it loads with the first animation. Drawing a frame of the full width takes longer than the page has for
 * it, so a worker does it where the browser lets one draw.
 */
export const DotLottieView = (
  'OffscreenCanvas' in globalThis ? DotLottieWorkerReact : DotLottieReact
) as ComponentType<DotLottieReactProps>;
