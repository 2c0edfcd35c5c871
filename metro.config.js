const { getDefaultConfig } = require('expo/metro-config');
require('./tools/browser-files');

const config = getDefaultConfig(__dirname);

// The phone builds bake their settings into the bundle: another country or server must never be served from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
