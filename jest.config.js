module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  setupFiles: ['./jest.setup.ts'],
};
