import { platformOS } from './platformOS';

/** A file in a request: the phone sends its address, a browser its bytes. */
export type FileBody = ArrayBuffer | { uri: string; type: string; name: string };

export type LocalFile = {
  uri: string;
  size: number;
  toBody: (type: string, name: string) => FileBody;
  /** Deletes the copy that was made for the upload. */
  release: () => void;
};

/** Loaded only when a file is used. */
const fileSystem = (): typeof import('expo-file-system') => require('expo-file-system');

export async function fileSizeOf(uri: string): Promise<number> {
  const { File } = fileSystem();
  return new File(uri).size;
}

const unescaped = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/** Copies a file of another app under `copyName`, as its own address may expire during the upload. */
async function findOnAndroid(path: string, copyName: string) {
  const { File, Paths } = fileSystem();
  if (!path.startsWith('content://')) {
    const file = new File('file:///', unescaped(path.replace(/^file:\/*/, '/')));
    return { uri: file.uri, size: file.size, release: () => {} };
  }
  const copy = new File(Paths.cache, copyName);
  await new File(path).copy(copy);
  const release = () => {
    try {
      copy.delete();
    } catch {
      // If that fails, the system deletes the copy when it needs the space.
    }
  };
  return { uri: copy.uri, size: copy.size, release };
}

export async function openLocalFile(path: string, size: number, copyName: string): Promise<LocalFile> {
  const file =
    platformOS === 'android'
      ? await findOnAndroid(path, copyName)
      : { uri: path.replace(/^\//, 'file:///'), size, release: () => {} };
  return { ...file, toBody: (type, name) => ({ uri: file.uri, type, name }) };
}
