import { setWasmUrl } from '@lottiefiles/dotlottie-react';

// Import this file before the first player draws: left alone, the player fetches its engine from a public address.
setWasmUrl('/lottie-engine.wasm');
