jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Tests press sooner than anyone reads.
jest.mock('@platform/useIsRead', () => ({ useIsRead: () => () => true }));

// Tests have no encrypted storage.
jest.mock('@platform/secureStorage', () => require('./packages/platform/secureStorage.web'));

// A screen that loads for longer than this would repeat its request, and React's `act` never ends when three
// components suspend at once.
jest.mock('@storefront/shell/dataCache/failureHolds', () => ({ FAILURE_HOLDS: Number.POSITIVE_INFINITY }));

// The animation's player takes commands that a test's view doesn't have.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Long, for a busy machine. The library is only loaded by tests that draw.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 60_000 });
  return library;
});

// Failures that an error boundary catches are part of the tests, and printing the whole tree for each takes
// longer than most tests.
jest.mock('test-renderer', () => {
  const renderer = jest.requireActual('test-renderer');
  const onCaughtError = (error: Error) => console.info(`Caught by an error boundary: ${error}`);
  return {
    ...renderer,
    createRoot: (options: object) => renderer.createRoot({ ...options, onCaughtError }),
  };
});
