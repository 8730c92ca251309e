import { DotLottieReact, DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import type { DotLottieReactProps } from '@lottiefiles/dotlottie-react';
import type { ComponentType } from 'react';

// Left alone, the player fetches its engine from a public address. Ours is a copy of the package's file:
// bring a new one along whenever the player is updated.
// A worker knows no address of its own, and needs the whole.
setWasmUrl(new URL('/lottie-engine.wasm', window.location.href).href);

/**
 * Heavy, so it loads with the first animation. Drawing a frame of the full width takes longer than the page has for
 * it, so a worker does it where the browser lets one draw.
 */
export const DotLottieView = (
  'OffscreenCanvas' in globalThis ? DotLottieWorkerReact : DotLottieReact
) as ComponentType<DotLottieReactProps>;
