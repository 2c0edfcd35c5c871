module.exports = (api) => {
  const isTest = api.env('test');
  api.cache.using(() => (isTest ? 'test' : 'app'));
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          // Or the React Compiler silently leaves out what it can't compile. The tests' screens break its rules on purpose.
          'react-compiler': { panicThreshold: isTest ? 'none' : 'all_errors' },
          // Animations carry their own source code along for the phone's second thread. A browser has no use for it.
          web: { worklets: false, reanimated: false },
        },
      ],
    ],
    plugins: [
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      // Jest runs no `import()`; there it becomes a `require` behind a promise.
      ...(isTest ? ['./tools/babel-import-to-require.js'] : []),
    ],
  };
};
