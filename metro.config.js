const { getDefaultConfig } = require('expo/metro-config');

const { arrangeScripts } = require('./scripts/bundling/arrangeScripts');
const importDirectly = require('./scripts/bundling/importDirectly');

const config = getDefaultConfig(__dirname);

// Modules load when first used, so that a screen nobody opened costs nothing at start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

if (process.env.NODE_ENV === 'production') config.cacheVersion = importDirectly.version();

module.exports = arrangeScripts(config);
