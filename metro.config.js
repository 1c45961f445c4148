const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// SQLite's browser build is a wasm module.
config.resolver.assetExts.push('wasm');

module.exports = config;
