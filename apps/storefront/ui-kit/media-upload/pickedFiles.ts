import type { PickedDocument } from '@platform/documentPicker';
import type { PickedMedia } from '@platform/mediaPicker';
import { isPlatform } from '../hooks/isPlatform';
import type { MediaFile } from './MediaFile';

const hasPlace = <Item extends { uri?: string }>(item: Item): item is Item & { uri: string } => !!item.uri;

/** On the web the address may contain the file itself, from which its type and size are read. */
const described = ({ uri, ...item }: PickedMedia & { uri: string }) =>
  isPlatform('web') && uri.startsWith('data:')
    ? { ...item, uri, type: uri.slice('data:'.length, uri.lastIndexOf(';')), fileSize: uri.length }
    : { ...item, uri };

export const getValidMediaFiles = (assets: readonly PickedMedia[] = []): MediaFile[] =>
  assets
    .filter(hasPlace)
    .map(described)
    .map(({ uri, fileSize, type, duration, fileName }) => ({
      path: uri,
      fileSize: fileSize ?? 0,
      type: type?.startsWith('video/') ? 'video' : 'image',
      duration,
      contentType: type,
      fileName,
    }));

export const getValidDocumentFiles = (documents: readonly PickedDocument[]): MediaFile[] =>
  documents.filter(hasPlace).map(({ uri, size, type, name }) => ({
    path: uri,
    fileSize: size ?? 0,
    type: 'file',
    contentType: type ?? '',
    fileName: name ?? '',
  }));
