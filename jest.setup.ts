jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Tests have no encrypted store.
jest.mock('@platform/secureStorage', () => require('./packages/platform/secureStorage.web'));

// A screen that loads for longer than a failure holds would ask again, and React's `act` never ends while three
// neighbours wait at once.
jest.mock('@storefront/shell/dataCache/failureHolds', () => ({ FAILURE_HOLDS: Number.POSITIVE_INFINITY }));

// Its player takes commands that a test's view doesn't know.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// A busy machine takes its time. Nothing is loaded where a test doesn't draw.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 60_000 });
  return library;
});

// What an error boundary catches is part of the test; printing the whole tree with it takes longer than most tests.
jest.mock('test-renderer', () => {
  const renderer = jest.requireActual('test-renderer');
  const onCaughtError = (error: Error) => console.info(`Caught by an error boundary: ${error}`);
  return {
    ...renderer,
    createRoot: (options: object) => renderer.createRoot({ ...options, onCaughtError }),
  };
});
