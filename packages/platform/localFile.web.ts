import type { LocalFile } from './localFile';

export type { FileBody, LocalFile } from './localFile';

const read = async (uri: string) => (await fetch(uri)).arrayBuffer();

export const fileSizeOf = async (uri: string) => (await read(uri)).byteLength;

export async function openLocalFile(path: string, size: number): Promise<LocalFile> {
  const bytes = await read(path);
  return { uri: path, size: bytes.byteLength || size, toBody: () => bytes, release: () => {} };
}
