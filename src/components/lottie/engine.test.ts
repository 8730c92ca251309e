import { readFileSync } from 'node:fs';

test('the engine that the browser build ships is the one its player was made for', () => {
  const shipped = readFileSync('public/lottie-engine.wasm');
  const made = readFileSync('node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm');
  expect(shipped.equals(made)).toBe(true);
});
