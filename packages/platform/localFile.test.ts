import { openLocalFile } from './localFile';

const mockCopied: string[] = [];

// The phone's file system only accepts valid addresses.
jest.mock('expo-file-system', () => {
  const { Paths } = jest.requireActual('expo-file-system');
  class File {
    uri: string;
    size = 42;
    constructor(...parts: string[]) {
      this.uri = Paths.join(...parts);
      decodeURIComponent(this.uri);
    }
    async copy(to: File) {
      mockCopied.push(`${this.uri} → ${to.uri}`);
    }
    delete() {
      throw new Error('Gone already');
    }
  }
  return { File, Paths: { cache: 'file:///cache' } };
});

it.each([
  { path: 'file:///photos/my%20cat.jpg', uri: 'file:///photos/my%20cat.jpg' },
  { path: '/photos/my cat.jpg', uri: 'file:///photos/my%20cat.jpg' },
  { path: '/photos/50%.jpg', uri: 'file:///photos/50%25.jpg' },
])('finds $path', async ({ path, uri }) => {
  expect(await openLocalFile(path, 7, 'copy')).toMatchObject({ uri, size: 42 });
});

it('copies another app’s file and lets go of the copy', async () => {
  const file = await openLocalFile('content://drive/7', 7, 'copy');
  expect(mockCopied).toEqual(['content://drive/7 → file:///cache/copy']);
  expect(file).toMatchObject({ uri: 'file:///cache/copy', size: 42 });
  expect(file.release).not.toThrow();
});
