module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/services/'],
  // In ms, for a busy machine with a cold cache, which loads a whole app within a test; tests are usually
  // much faster.
  testTimeout: 120_000,
  setupFiles: ['./jest.setup.ts'],
};
