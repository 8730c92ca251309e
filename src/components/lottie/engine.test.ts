import { readFileSync } from 'node:fs';

test('the engine in `public/` is that of the installed player', () => {
  const shipped = readFileSync('public/lottie-engine.wasm');
  const made = readFileSync('node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm');
  expect(shipped.equals(made)).toBe(true);
});
