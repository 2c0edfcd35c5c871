module.exports = (api) => {
  const isTest = api.env('test');
  api.cache.using(() => (isTest ? 'test' : 'app'));
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          // Otherwise the React Compiler silently skips what it can't compile. Components in tests break its rules on purpose.
          'react-compiler': { panicThreshold: isTest ? 'none' : 'all_errors' },
          // On web the plugin below replaces those of the preset. It leaves out the source code that animations carry for a
          // phone's UI thread.
          web: { worklets: false, reanimated: false },
        },
      ],
    ],
    plugins: [
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      // Jest can't run `import()`: this turns it into a `require` that returns a promise.
      ...(isTest ? ['./scripts/babel-import-to-require.js'] : []),
    ],
  };
};
