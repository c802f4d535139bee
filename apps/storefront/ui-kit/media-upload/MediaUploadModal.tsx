import type { MediaPickerOptions } from '@platform/mediaPicker';
import { Logger } from '@storefront/shell/Logger';
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useToast } from '../feedback/useToast';
import { isPlatform } from '../hooks/isPlatform';
import type { AssetSource, MediaFile, UploadedMedia } from './MediaFile';
import { MediaPreviewScreenModal } from './MediaPreviewScreenModal';
import { MediaSourceModal } from './MediaSourceModal';
import { MEDIA_SOURCE_DATA, MEDIA_SOURCE_IDS } from './mediaSources';
import { PreviewHeader } from './PreviewHeader';
import { getPickerErrorMessage } from './pickMedia';
import { generateMediaUploadUrlApi } from './signedUrls';
import { sizeError } from './sizeError';
import { uploadMedia } from './uploadMedia';
import { useSelectMediaFromDevice } from './useSelectMediaFromDevice';

type MediaType = NonNullable<MediaPickerOptions['mediaType']>;
type SourceProps = ComponentProps<typeof MediaSourceModal>;

type Props = Pick<SourceProps, 'title' | 'sourceData' | 'handleUploadOptionSelect'> & {
  /**
   * Called with the stored files: an empty list when the shopper left the preview, undefined when nothing was
   * picked. Not called when every file failed.
   */
  onUpload: (uploaded?: UploadedMedia[]) => void;
  supportedMediaTypes?: readonly MediaType[];
  /** The maximum number of items from the gallery. */
  limit?: number;
  /** In seconds. */
  videoDurationLimit?: number;
  /** In bytes. */
  maxImageSize?: number;
  maxVideoSize?: number;
  /** Called while a picked file waits for its preview, or is uploaded without one. */
  onBusy?: (isBusy: boolean) => void;
  /** Called for a file that is too large; without a handler there is no limit. */
  onError?: (error: Error) => void;
  uploadBtnText?: string;
  sourceModalStyle?: SourceProps['style'];
  sourceModalContentStyle?: SourceProps['contentStyle'];
  mediaSource?: AssetSource;
  /** Files that a web page has already picked. */
  webUploadedFiles?: readonly MediaFile[];
};

const PREVIEW_DELAY = 1000;
const [CAMERA, GALLERY] = MEDIA_SOURCE_DATA;
const SOURCES = isPlatform('ios') ? [CAMERA, GALLERY] : [GALLERY];

/**
 * Leads from the choice of a source to the ids of the uploaded files. Draws nothing after it has reported the
 * result.
 */
export function MediaUploadModal({
  onUpload,
  supportedMediaTypes = ['photo'],
  limit = 1,
  videoDurationLimit,
  maxImageSize,
  maxVideoSize,
  onBusy,
  onError,
  title,
  uploadBtnText,
  sourceModalStyle,
  sourceModalContentStyle,
  sourceData = SOURCES,
  handleUploadOptionSelect,
  mediaSource = 'PUBLIC_ASSET',
  webUploadedFiles,
}: Props) {
  const [showToast] = useToast();
  const [shown, setShown] = useState<'sources' | 'preview' | null>(
    webUploadedFiles?.length ? null : 'sources',
  );
  const [files, setFiles] = useState<readonly MediaFile[]>([]);
  const batch = useRef<ReturnType<typeof uploadMedia>>(null);
  const previewTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const cancel = () => {
    batch.current?.cancel();
    batch.current = null;
  };

  const end = (uploaded?: UploadedMedia[]) => {
    setShown(null);
    setFiles([]);
    onUpload(uploaded);
  };

  /** Returns true if nothing was stored. */
  const upload = async (media?: readonly MediaFile[]) => {
    if (!media?.length) {
      cancel();
      return end([]);
    }
    const running = uploadMedia({
      files: media,
      generateMediaUrl: generateMediaUploadUrlApi,
      onError: Logger.recordError,
      source: mediaSource,
    });
    batch.current = running;
    const uploaded = await running.result;
    // The shopper has left, or the screen is gone.
    if (batch.current !== running) return;
    batch.current = null;
    if (!uploaded.length) return true;
    end(uploaded);
  };

  const uploadUnseen = async (media: readonly MediaFile[]) => {
    onBusy?.(true);
    const hasFailed = await upload(media);
    onBusy?.(false);
    if (hasFailed) showToast(getPickerErrorMessage('others'));
  };

  const receive = (picked: readonly MediaFile[]) => {
    const error = onError && sizeError(picked, { maxImageSize, maxVideoSize });
    if (error) return onError(error);
    if (!picked.length) return end();
    setFiles(picked);
    if (picked[0]?.type.includes('image')) {
      onBusy?.(true);
      previewTimer.current = setTimeout(() => {
        onBusy?.(false);
        setShown('preview');
      }, PREVIEW_DELAY);
    } else {
      uploadUnseen(picked);
    }
  };

  const [pickFromGallery, capture, pickDocument] = useSelectMediaFromDevice({
    mediaType: supportedMediaTypes.length > 1 ? 'mixed' : supportedMediaTypes[0],
    onSelect: receive,
    limit,
    videoDurationLimit,
  });

  // The phone opens its picker only once the app's own modal has closed.
  const afterChooser = (pick: () => void) => () => {
    setShown(null);
    requestAnimationFrame(pick);
  };

  const receiveFromPage = useEffectEvent(receive);
  useEffect(() => {
    if (webUploadedFiles?.length) receiveFromPage(webUploadedFiles);
  }, [webUploadedFiles]);

  useEffect(
    () => () => {
      clearTimeout(previewTimer.current);
      batch.current?.cancel();
      batch.current = null;
    },
    [],
  );

  if (shown === 'preview') {
    return (
      <MediaPreviewScreenModal
        media={files}
        onUpload={upload}
        btnText={uploadBtnText}
        onError={Logger.recordError}
        HeaderComponent={PreviewHeader}
      />
    );
  }
  return (
    <MediaSourceModal
      visible={shown === 'sources'}
      onRequestClose={() => end()}
      title={title}
      style={sourceModalStyle}
      contentStyle={sourceModalContentStyle}
      sourceData={sourceData}
      sourceAction={{
        [MEDIA_SOURCE_IDS.camera]: afterChooser(capture),
        [MEDIA_SOURCE_IDS.gallery]: afterChooser(pickFromGallery),
        [MEDIA_SOURCE_IDS.file]: afterChooser(pickDocument),
      }}
      handleUploadOptionSelect={handleUploadOptionSelect}
    />
  );
}
