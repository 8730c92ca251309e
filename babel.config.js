module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at its dynamic imports; in tests they load like any module.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
