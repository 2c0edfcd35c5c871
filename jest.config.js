/** Unit tests: rules that import no outside SDK, run with the React Compiler as in the app. */
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/.build/'],
  modulePathIgnorePatterns: ['<rootDir>/.build/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.[jt]sx?$': '<rootDir>/tools/jest-transform.js' },
};
