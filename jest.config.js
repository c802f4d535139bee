module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/services/'],
  setupFiles: ['./jest.setup.ts'],
};
