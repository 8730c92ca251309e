const { getDefaultConfig } = require('expo/metro-config');

const app = require('../../../metro.config');

module.exports = { ...getDefaultConfig(__dirname), transformer: app.transformer };
