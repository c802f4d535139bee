import { useNativeBars } from '@fervola/components/FvStatusBar';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { goBack } from '@fervola/shell/navigation';
import { ImageViewModal, type MediaFile } from './ImageViewModal';

type Props = {
  route: {
    /** Missing after a browser has reloaded the page. */
    params?: {
      data?: { __typename?: string; files?: readonly (MediaFile | null)[] | null };
      selectedIndex?: number;
      onViewGalleryPress?: () => void;
      showTitle?: boolean;
    };
  };
};

/** The previous page's pictures in full size. */
export function FullViewScreen({ route: { params = {} } }: Props) {
  useNativeBars({ barStyle: STATUS_BAR_STYLE.LIGHT_CONTENT });
  const { data, selectedIndex, onViewGalleryPress, showTitle } = params;
  return (
    <ImageViewModal
      data={data?.files}
      selectedIndex={selectedIndex}
      onLeftIconPress={goBack}
      type={WIDGET_TYPE.MenuMedia}
      onPress={onViewGalleryPress}
      showViewGalleryCta={data?.__typename === WIDGET_TYPE.MediaCard}
      showTitle={showTitle}
    />
  );
}
