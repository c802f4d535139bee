jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Tests have no encrypted store.
jest.mock('@platform/secureStorage', () => require('./packages/platform/secureStorage.web'));

// Its player takes commands that a test's view doesn't know.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
