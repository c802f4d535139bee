import { openLocalFile } from '@platform/localFile';
import { putFile } from '@platform/putFile';
import { randomId } from '@platform/randomId';
import { DOC_MIME_TYPES } from '../format/mediaAssets';
import { isPlatform } from '../hooks/isPlatform';
import type { AssetSource, MediaFile, UploadedMedia } from './MediaFile';
import { mimeTypeOf } from './mimeTypeOf';
import type { MediaUploadRequest, MediaUploadUrl } from './signedUrls';

const TIMEOUT = 120_000;

type Options = {
  /** Returns the address to which one file can be uploaded. */
  generateMediaUrl: (request: MediaUploadRequest) => Promise<MediaUploadUrl>;
  source?: AssetSource;
};

type BatchOptions = Options & {
  files: readonly MediaFile[];
  /** Called for each file that fails; the others continue. */
  onError?: (error: unknown) => void;
};

type FileOptions = Options & { file: MediaFile; signal: AbortSignal };

/** Uploads files one after another. The result never rejects, and lists only stored files. */
export function uploadMedia({ files, onError, ...options }: BatchOptions) {
  const controller = new AbortController();
  const { signal } = controller;

  const run = async () => {
    const uploaded: UploadedMedia[] = [];
    for (const file of files) {
      if (signal.aborted) break;
      try {
        const mediaId = await uploadMediaFile({ ...options, file, signal });
        if (mediaId) uploaded.push({ type: file.type, mediaId });
      } catch (error) {
        tell(onError, error);
      }
    }
    return uploaded;
  };

  return { cancel: () => controller.abort(), result: run() };
}

function tell(onError: BatchOptions['onError'], error: unknown) {
  try {
    onError?.(error);
  } catch {
    // A failing listener must not stop the remaining uploads.
  }
}

/** Resolves with the id of the stored file; undefined when the upload was cancelled before it was sent. */
export async function uploadMediaFile({
  file,
  generateMediaUrl,
  signal,
  source = 'PUBLIC_ASSET',
}: FileOptions): Promise<string | undefined> {
  const id = randomId();
  const local = await openLocalFile(file.path, file.fileSize, id);
  try {
    const contentType = announcedType(file, local.uri);
    const fileName = file.fileName ? `${id}/${file.fileName}` : id;
    const contentLength = local.size;
    const { url, headers, mediaId } = await generateMediaUrl({
      contentType,
      fileName,
      contentLength,
      source,
    });
    if (signal.aborted) return undefined;

    await putFile(url, local.toBody(contentType, fileName), { headers, signal, timeout: TIMEOUT }).catch(
      error => {
        throw new Error(`Error while uploading the media ${error.message}`);
      },
    );
    return mediaId;
  } finally {
    local.release();
  }
}

function announcedType({ contentType }: MediaFile, uri: string): string {
  const type = (isPlatform('web') && contentType) || mimeTypeOf(uri) || contentType;
  if (type === undefined) throw new Error('invalid content type');
  return DOC_MIME_TYPES.includes(type) ? 'text/*' : type;
}
