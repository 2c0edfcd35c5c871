const { createTransformer } = require('babel-jest').default;

// The caller tells Babel to run the React Compiler, or a test would pass where the app shows stale values.
module.exports = createTransformer({
  caller: { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true },
});
