const { getDefaultConfig } = require('expo/metro-config');

// With Sentry, the bundle contains the id by which the service finds its source map.
const config = process.env.EXPO_PUBLIC_SENTRY_DSN
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

// The settings are compiled into the bundle, but aren't part of Metro's cache key: it would reuse code for another country or
// server.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

config.resolver.assetExts.push('woff2');

/** The part of Sentry that records a browser's page. Phones never use it. */
const SENTRY_REPLAY = /^@sentry-internal\/replay/;

/**
 * On a phone Metro would compile this package's sources. That would lose their `defaultProps`, which React only applies in
 * `createElement`. The package's own compiled files still call it.
 */
const COMPILED = { 'react-native-render-html': 'react-native-render-html/lib/commonjs' };

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'android' && SENTRY_REPLAY.test(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, COMPILED[name] ?? name, platform);
};

module.exports = config;
