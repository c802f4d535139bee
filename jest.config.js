module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/services/'],
  // For a busy machine with a cold cache, which reads a whole app within a test; none comes near it otherwise.
  testTimeout: 120_000,
  setupFiles: ['./jest.setup.ts'],
};
