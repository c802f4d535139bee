module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/services/'],
  // For a busy machine with a cold cache; no test comes near it otherwise.
  testTimeout: 30_000,
  setupFiles: ['./jest.setup.ts'],
};
