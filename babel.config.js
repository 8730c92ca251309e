module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  const isForUsers = api.caller(caller => caller?.isDev === false);
  return {
    plugins: isWeb && isForUsers ? [require.resolve('./scripts/bundling/importDirectly')] : [],
    // Browsers run animations where they run everything else, without the copies that phones need. Only our own
    // functions are marked, as hooks find in them which values an animation depends on.
    overrides: isWeb
      ? [
          {
            exclude: /node_modules/,
            plugins: [
              [
                'react-native-worklets/plugin',
                { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
              ],
            ],
          },
        ]
      : [],
    presets: [['babel-preset-expo', isWeb ? { reanimated: false } : {}]],
    // The bundler splits the app at its dynamic imports; in tests they load like any module.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
