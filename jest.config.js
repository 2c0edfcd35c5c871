const shared = {
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/.build/'],
  modulePathIgnorePatterns: ['<rootDir>/.build/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.[jt]sx?$': '<rootDir>/tools/jest-transform.js' },
};

module.exports = {
  /** Starting the app's code afresh takes its time on a busy machine. */
  testTimeout: 30_000,
  projects: [
    /** The app's rules: they import no outside SDK, and run with the React Compiler as in the app. */
    { ...shared, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'] },
    /** The sandbox is asked over HTTP, with Node's own `fetch`; the app's clients bring their browser halves. */
    {
      ...shared,
      testEnvironment: 'node',
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
      moduleFileExtensions: ['web.ts', 'ts', 'tsx', 'js', 'json', 'node'],
      globals: { __DEV__: true },
    },
  ],
};
