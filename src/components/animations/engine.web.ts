import { setWasmUrl } from '@lottiefiles/dotlottie-react';

// Left alone, the player fetches its engine from a public address. Ours is a copy of the package's file:
// bring a new one along whenever the player is updated.
// A worker knows no address of its own, and needs the whole.
setWasmUrl(new URL('/lottie-engine.wasm', window.location.href).href);
