import { openLocalFile } from '@platform/localFile';
import { putFile } from '@platform/putFile';
import type { MediaFile } from './MediaFile';
import type { MediaUploadRequest } from './signedUrls';
import { uploadMedia } from './uploadMedia';

jest.mock('@platform/localFile');
jest.mock('@platform/putFile');

const put = jest.mocked(putFile);
const release = jest.fn();
const photo = (fileName: string): MediaFile => ({
  path: `file:///cache/${fileName}`,
  fileSize: 1,
  type: 'image',
  contentType: 'image/jpeg',
  fileName,
});
const THREE = [photo('one.jpg'), photo('two.jpg'), photo('three.jpg')];

const generateMediaUrl = jest.fn(async ({ fileName }: MediaUploadRequest) => ({
  url: 'https://store.example/signed',
  headers: { 'x-seal': 'ok' },
  mediaId: `IMAGE/${fileName.replace(/^.*\//, '')}`,
}));

beforeEach(() => {
  jest.clearAllMocks();
  put.mockResolvedValue();
  jest.mocked(openLocalFile).mockImplementation(async uri => ({
    uri,
    size: 777,
    toBody: (type, name) => ({ uri, type, name }),
    release,
  }));
});

it('goes on after a file that fails, and lists only what is stored', async () => {
  put.mockResolvedValueOnce().mockRejectedValueOnce(new Error('HTTP status 403'));
  const onError = jest.fn(() => {
    throw new Error('The listener fails too');
  });
  expect(await uploadMedia({ files: THREE, generateMediaUrl, onError }).result).toEqual([
    { type: 'image', mediaId: 'IMAGE/one.jpg' },
    { type: 'image', mediaId: 'IMAGE/three.jpg' },
  ]);
  expect(onError.mock.calls).toEqual([[new Error('Error while uploading the media HTTP status 403')]]);
  expect(release).toHaveBeenCalledTimes(3);
});

it('sends nothing once it is cancelled', async () => {
  const { cancel, result } = uploadMedia({ files: THREE, generateMediaUrl });
  cancel();
  expect(await result).toEqual([]);
  expect(put).not.toHaveBeenCalled();
  expect(generateMediaUrl.mock.calls.length).toBeLessThan(2);
});

it.each([
  {
    name: 'a photo',
    file: photo('one.jpg'),
    contentType: 'image/jpeg',
    fileName: /^[\da-f-]{36}\/one\.jpg$/,
  },
  {
    name: 'a file without name or extension',
    file: { ...photo(''), contentType: 'application/pdf' },
    contentType: 'application/pdf',
    fileName: /^[\da-f-]{36}$/,
  },
  { name: 'a Word document', file: photo('letter.docx'), contentType: 'text/*', fileName: /letter\.docx$/ },
])('announces $name with the size that was found', async ({ file, contentType, fileName }) => {
  await uploadMedia({ files: [file], generateMediaUrl }).result;
  expect(generateMediaUrl).toHaveBeenCalledWith({
    contentType,
    fileName: expect.stringMatching(fileName),
    contentLength: 777,
    source: 'PUBLIC_ASSET',
  });
  expect(put.mock.calls[0]?.[2].headers).toEqual({ 'x-seal': 'ok' });
});

it('refuses a file of unknown type', async () => {
  const onError = jest.fn();
  const file = { ...photo('thing'), contentType: undefined };
  expect(await uploadMedia({ files: [file], generateMediaUrl, onError }).result).toEqual([]);
  expect(onError).toHaveBeenCalledWith(new Error('invalid content type'));
});
