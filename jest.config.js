/** The unit tests expect the Thai app, whatever the developer's language and settings are. */
process.env.EXPO_PUBLIC_ENV = 'th';

const shared = {
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/.build/'],
  modulePathIgnorePatterns: ['<rootDir>/.build/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.[jt]sx?$': '<rootDir>/scripts/jest-transform.js' },
};

module.exports = {
  /** Loading the app's modules anew for a test takes long on a busy machine. */
  testTimeout: 30_000,
  projects: [
    /** The app's unit tests. They import no native SDK, and the React Compiler is on as in the app. */
    { ...shared, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'] },
    /**
     * The sandbox's tests. They send requests with Node's own `fetch`, and use the browser halves (`.web.ts`) of the app's
     * clients.
     */
    {
      ...shared,
      testEnvironment: 'node',
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
      moduleFileExtensions: ['web.ts', 'ts', 'tsx', 'js', 'json', 'node'],
      globals: { __DEV__: true },
    },
  ],
};
