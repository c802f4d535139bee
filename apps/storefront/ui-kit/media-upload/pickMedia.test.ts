import { openCameraApp, openLibrary } from '@platform/mediaPicker';
import { getValidMediaFiles } from './pickedFiles';
import { openGallery, pickMediaFromGallery, pickMediaUsingCamera } from './pickMedia';

jest.mock('@platform/mediaPicker');
jest.mock('@platform/platformOS', () => ({ platformOS: 'web' }));

const library = jest.mocked(openLibrary);
const camera = jest.mocked(openCameraApp);

it.each([
  { code: 'camera_unavailable', message: 'Camera not available on this device' },
  { code: 'permission', message: 'Permission not satisfied' },
  { code: 'others', message: 'Oops!! something went wrong' },
  { code: 'new_in_the_next_version', message: '' },
])('fails with "$message" after $code', async ({ code, message }) => {
  library.mockResolvedValue({ errorCode: code as 'others', assets: [{ uri: 'file:///one' }] });
  await expect(openGallery()).rejects.toThrow(new Error(message));
});

it('is empty after a cancelled pick', async () => {
  library.mockResolvedValue({ didCancel: true });
  expect(await pickMediaFromGallery()).toEqual([]);
});

it('lets the camera film 30 seconds unless told otherwise', async () => {
  camera.mockResolvedValue({});
  await pickMediaUsingCamera({ durationLimit: 0 });
  await pickMediaUsingCamera({ durationLimit: 12, maxWidth: 500 });
  expect(camera.mock.calls.map(([options]) => options)).toEqual([
    expect.objectContaining({ durationLimit: 30, maxWidth: 1024 }),
    expect.objectContaining({ durationLimit: 12, maxWidth: 500 }),
  ]);
});

it('reads what was picked', () => {
  const inAddress = 'data:image/png;base64,iVBORw0KGgo=';
  expect(
    getValidMediaFiles([
      { uri: inAddress, fileSize: 3 },
      { fileName: 'nowhere.jpg' },
      { uri: 'file:///clip', type: 'video/mp4', fileSize: 9, duration: 4000, fileName: 'clip.mp4' },
      { uri: 'file:///unknown' },
    ]),
  ).toEqual([
    { path: inAddress, fileSize: inAddress.length, type: 'image', contentType: 'image/png' },
    {
      path: 'file:///clip',
      fileSize: 9,
      type: 'video',
      contentType: 'video/mp4',
      duration: 4000,
      fileName: 'clip.mp4',
    },
    { path: 'file:///unknown', fileSize: 0, type: 'image' },
  ]);
});
