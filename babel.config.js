module.exports = (api) => {
  const isTest = api.env('test');
  api.cache.using(() => (isTest ? 'test' : 'app'));
  return {
    presets: ['babel-preset-expo'],
    // Jest runs no `import()`; there it becomes a `require` behind a promise.
    plugins: isTest ? ['./tools/babel-import-to-require.js'] : [],
  };
};
