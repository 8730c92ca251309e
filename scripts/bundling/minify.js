const minify = require('metro-minify-terser');

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Returns a, b, … Z, aa, ab and so on. */
function nameVariable(index) {
  const rest = Math.floor(index / LETTERS.length);
  return (rest ? nameVariable(rest - 1) : '') + LETTERS[index % LETTERS.length];
}

/**
 * Minifies a module as Metro does, but always names its variables in the same order. So modules are more alike, and
 * smaller when they are compressed.
 */
module.exports = ({ code, map, filename, config }) =>
  minify({
    code,
    map,
    filename,
    config: { ...config, mangle: { ...config.mangle, nth_identifier: { get: nameVariable } } },
  });
