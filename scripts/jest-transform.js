const { createTransformer } = require('babel-jest').default;

// This caller makes Babel run the React Compiler. Without it, a test would pass where the app shows stale values.
module.exports = createTransformer({
  caller: { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true },
});
