import { openLibrary, type PickedMedia } from '@platform/mediaPicker';
import { putFile } from '@platform/putFile';
import { Provider } from '@storefront/design/Provider';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ToastProvider } from '../feedback/ToastProvider';
import { MediaUploadModal } from './MediaUploadModal';
import { MediaUploadWrapperModal } from './MediaUploadWrapperModal';

jest.useFakeTimers();
jest.mock('@platform/mediaPicker');
jest.mock('@platform/putFile');
jest.mock('@platform/localFile', () => ({
  openLocalFile: async (uri: string, size: number) => ({ uri, size, toBody: () => ({}), release: () => {} }),
}));
jest.mock('./signedUrls', () => ({
  generateMediaUploadUrlApi: async () => ({ url: '', headers: {}, mediaId: 'IMAGE/one' }),
}));

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const PHOTO = { uri: 'file:///one.jpg', type: 'image/jpeg', fileSize: 10 };
const put = jest.mocked(putFile);
const onUpload = jest.fn();
const user = userEvent.setup();
const press = (name: string) => user.press(screen.getByRole('button', { name }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function pick(modal: ReactElement, picked: PickedMedia[]) {
  jest.mocked(openLibrary).mockResolvedValue({ assets: picked });
  await render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider theme="light">
        <ToastProvider>{modal}</ToastProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  await press('Gallery');
  await pass(1100);
}

beforeEach(() => {
  jest.clearAllMocks();
  put.mockResolvedValue();
});

it('offers the preview again when all fails, and uploads once however often it is pressed', async () => {
  put.mockRejectedValueOnce(new Error('HTTP status 500'));
  await pick(<MediaUploadModal onUpload={onUpload} />, [PHOTO]);
  await press('Upload');
  expect(onUpload).not.toHaveBeenCalled();
  expect(screen.getByText('Oops!! something went wrong')).toBeTruthy();

  let store = () => {};
  put.mockImplementation(() => new Promise(resolve => (store = resolve)));
  await press('Upload');
  await press('Upload');
  await act(async () => store());
  expect(put).toHaveBeenCalledTimes(2);
  expect(onUpload.mock.calls).toEqual([[[{ type: 'image', mediaId: 'IMAGE/one' }]]]);
});

it('drops what is stored after the shopper left the preview', async () => {
  let store = () => {};
  put.mockImplementation(() => new Promise(resolve => (store = resolve)));
  await pick(<MediaUploadModal onUpload={onUpload} />, [PHOTO]);
  await press('Upload');
  await press('Back');
  expect(put.mock.calls[0]?.[2].signal.aborted).toBe(true);
  await act(async () => store());
  expect(onUpload.mock.calls).toEqual([[[]]]);
});

it('uploads a video without a preview, and stops when its screen goes', async () => {
  put.mockImplementation(() => new Promise(() => {}));
  await pick(<MediaUploadModal onUpload={onUpload} supportedMediaTypes={['video']} />, [
    { uri: 'file:///one.mp4', type: 'video/mp4' },
  ]);
  expect(put).toHaveBeenCalledTimes(1);
  await screen.unmount();
  expect(put.mock.calls[0]?.[2].signal.aborted).toBe(true);
});

it('tells of a photo that is too large', async () => {
  await pick(<MediaUploadWrapperModal onUpload={onUpload} />, [{ ...PHOTO, fileSize: 4_000_001 }]);
  expect(onUpload.mock.calls).toEqual([[[]]]);
  expect(screen.getByText(/^Image exceeds 4 mb/)).toBeOnTheScreen();
});

it('tells when nothing was picked', async () => {
  await pick(<MediaUploadModal onUpload={onUpload} />, []);
  expect(onUpload.mock.calls).toEqual([[undefined]]);
});
