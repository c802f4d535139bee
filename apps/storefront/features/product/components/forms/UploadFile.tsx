import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import type { MediaFile, UploadedMedia } from '@storefront/ui-kit/media-upload/MediaFile';
import { MediaUploadModal } from '@storefront/ui-kit/media-upload/MediaUploadModal';
import { MEDIA_SOURCE_DATA } from '@storefront/ui-kit/media-upload/mediaSources';
import { pickMediaUsingFiles } from '@storefront/ui-kit/media-upload/pickMedia';
import { downloadAssetApi } from '@storefront/ui-kit/media-upload/signedUrls';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { PictureViewer } from './PictureViewer';

type Props = {
  /** The media id of the current answer. */
  mediaId?: string;
  /** Called without an id when the file is removed. */
  onUpload: (mediaId?: string) => void;
  /** Called when an upload starts and ends. */
  onBusy: (isBusy: boolean) => void;
  disabled?: boolean;
};

export const isImage = (mediaId = '') => mediaId.startsWith('IMAGE/');

const SOURCES = isPlatform('android') ? MEDIA_SOURCE_DATA.slice(1) : MEDIA_SOURCE_DATA;
const WEB_TYPES = ['image/*', 'application/pdf'];

/** A question whose answer is a file. */
export function UploadFile({ mediaId, onUpload, onBusy, disabled = false }: Props) {
  /** A new id opens the dialog again. */
  const [dialog, setDialog] = useState<{ id: number; webFiles?: MediaFile[] }>();
  const [isUploading, setIsUploading] = useState(false);

  async function open() {
    Analytics.clickEvent({ category: ARD_EVENTS.UPLOAD_FILE });
    const id = (dialog?.id ?? 0) + 1;
    if (!isPlatform('web')) return setDialog({ id });
    const files = await pickMediaUsingFiles({ type: WEB_TYPES });
    const webFiles = files.map(file => ({ ...file, type: file.contentType as MediaFile['type'] }));
    if (webFiles.length) setDialog({ id, webFiles });
  }

  const take = ([uploaded]: UploadedMedia[] = []) => {
    if (!uploaded) return;
    // Unmounted, as the dialog would ask for the next file once this one is deleted.
    setDialog(undefined);
    onUpload(uploaded.mediaId);
  };
  const setBusy = (isBusy: boolean) => {
    setIsUploading(isBusy);
    onBusy(isBusy);
  };
  const remove = () => {
    Analytics.clickEvent({ category: ARD_EVENTS.DELETE_FILE });
    onUpload();
  };

  if (mediaId) return <UploadedFile mediaId={mediaId} onDelete={disabled ? undefined : remove} />;
  if (disabled) return null;
  return (
    <>
      <ActionButton
        color="secondary"
        loading={isUploading}
        onPress={open}
        accessoryLeft={<SvgIcon icon="File" width={20} height={20} color="color-primary" />}
        style={styles.upload}
      >
        Upload File
      </ActionButton>
      {dialog && (
        <MediaUploadModal
          key={dialog.id}
          limit={1}
          mediaSource="PRIVATE_ASSET"
          sourceData={SOURCES}
          webUploadedFiles={dialog.webFiles}
          onUpload={take}
          onBusy={setBusy}
        />
      )}
    </>
  );
}

function UploadedFile({ mediaId, onDelete }: { mediaId: string; onDelete?: () => void }) {
  const { value } = useTheme();
  const openLink = useLinking();
  const [showToast] = useToast();
  const [picture, setPicture] = useState<string>();

  const tellFailure = () => {
    setPicture(undefined);
    showToast('Could not be opened');
  };
  const [view, isLoading] = useRun(async () => {
    try {
      const { url } = await downloadAssetApi({ mediaId, source: 'PRIVATE_ASSET' });
      if (isImage(mediaId)) setPicture(url);
      else await openLink(url);
    } catch (error) {
      Logger.recordError(error);
      tellFailure();
    }
  });
  return (
    <View style={[styles.file, { borderColor: value['color-basic-15'] }]}>
      <Text category="b2" style={styles.name}>
        {mediaId.slice(0, 5)}
      </Text>
      <ActionButton color="tertiary" size="small" loading={isLoading} onPress={view}>
        View
      </ActionButton>
      {onDelete && (
        <Button color="tertiary" size="small" onPress={onDelete}>
          Delete
        </Button>
      )}
      {picture && <PictureViewer uri={picture} onClose={() => setPicture(undefined)} onError={tellFailure} />}
    </View>
  );
}

const styles = StyleSheet.create({
  upload: { alignSelf: 'flex-start' },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  name: { flex: 1 },
});
