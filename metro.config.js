const { getDefaultConfig } = require('expo/metro-config');

// Where crashes are reported, the bundle carries the mark by which the service finds its source map.
const config = process.env.EXPO_PUBLIC_SENTRY_DSN
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

// The phone builds bake their settings into the bundle: another country or server must never be served from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

config.resolver.assetExts.push('woff2');

/** The part of the error reports that films a browser's page. The phone never runs it. */
const FILMING = /^@sentry-internal\/replay/;

/** A phone would take its sources, whose default settings React no longer reads; those of the compiled form it does. */
const COMPILED = { 'react-native-render-html': 'react-native-render-html/lib/commonjs' };

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'android' && FILMING.test(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, COMPILED[name] ?? name, platform);
};

module.exports = config;
