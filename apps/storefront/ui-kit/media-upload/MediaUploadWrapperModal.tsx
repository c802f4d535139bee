import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Analytics, type AnalyticsRecord } from '@storefront/shell/analytics/Analytics';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { useToast } from '../feedback/useToast';
import type { UploadedMedia } from './MediaFile';
import { MediaUploadModal } from './MediaUploadModal';

type Props = Pick<ComponentProps<typeof MediaUploadModal>, 'handleUploadOptionSelect'> & {
  /** An empty list when nothing was uploaded. */
  onUpload: (uploaded: UploadedMedia[]) => void;
  /** The distance of the chooser's lower edge from the bottom of the window. */
  bottomOffset?: number;
  /** The event for the chooser's first appearance. */
  analytics?: AnalyticsRecord;
};

const MAX_IMAGE_SIZE = 4_000_000;
const MAX_VIDEO_SIZE = 30_000_000;
const ERROR_DURATION = 5000;

/** Uploads a single photo. */
export function MediaUploadWrapperModal({
  onUpload,
  bottomOffset,
  analytics,
  handleUploadOptionSelect,
}: Props) {
  const [showToast] = useToast();

  const recordSeen = useEffectEvent(() => analytics && Analytics.impressionEvent(analytics));
  useEffect(() => {
    recordSeen();
  }, []);

  return (
    <MediaUploadModal
      supportedMediaTypes={['photo']}
      limit={1}
      maxImageSize={MAX_IMAGE_SIZE}
      maxVideoSize={MAX_VIDEO_SIZE}
      uploadBtnText="Send"
      sourceModalStyle={{ backgroundColor: 'transparent' }}
      sourceModalContentStyle={{ bottom: bottomOffset }}
      handleUploadOptionSelect={handleUploadOptionSelect}
      onUpload={(uploaded = []) => onUpload(uploaded)}
      onError={error => {
        onUpload([]);
        showToast(error.message, ERROR_DURATION, {
          accessoryLeft: <SvgIcon icon="Info" color="color-basic-0" />,
        });
      }}
    />
  );
}
