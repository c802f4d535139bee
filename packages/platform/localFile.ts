import { platformOS } from './platformOS';

/** What a request sends of a file: the phone names it, a browser holds its bytes. */
export type FileBody = ArrayBuffer | { uri: string; type: string; name: string };

export type LocalFile = {
  uri: string;
  size: number;
  toBody: (type: string, name: string) => FileBody;
  /** Ends a copy that was made for the sending. */
  release: () => void;
};

/** Loaded only when a file is asked for. */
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

/** A file of another app is copied under `copyName`: its own address may close before all of it is sent. */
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
      // The system empties this folder when it needs the room.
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
