module.exports = api => {
  const isForBrowsers = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: isForBrowsers
      ? // Phones run animations on a second thread, from a copy of their code that browsers don't need.
        [['react-native-worklets/plugin', { omitNativeOnlyData: true }]]
      : [],
    // The bundler splits the app at its dynamic imports; in tests they load like any module.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
