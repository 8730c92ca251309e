import { DotLottieReact, DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import type { DotLottieReactProps } from '@lottiefiles/dotlottie-react';
import type { ComponentType } from 'react';

// By default the player loads its engine from a public address. We serve a copy of the
// package's file instead: update it together with the player. The address must be absolute,
// since a worker can't resolve a relative one.
setWasmUrl(new URL('/lottie-engine.wasm', window.location.href).href);

/**
 * A heavy library, so it is loaded with the first animation. Drawing a full-width frame takes too long for
 * the main thread, so a worker draws where the browser supports it.
 */
export const DotLottieView = (
  'OffscreenCanvas' in globalThis ? DotLottieWorkerReact : DotLottieReact
) as ComponentType<DotLottieReactProps>;
