import { platformOS } from '@platform/platformOS';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { MediaUploadWrapperModal } from '@storefront/ui-kit/media-upload/MediaUploadWrapperModal';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { REVIEW_COPIES } from '../copies';
import { REVIEW_EVENTS } from '../events';
import { UploadedImage } from './UploadedImage';

type Props = {
  imageIds: string[];
  setImageIds: (ids: string[]) => void;
  orderId: string;
  storeId: string;
};

const MAX_IMAGE_COUNT = 1;
const FOOTER_HEIGHT = 84;
const SOURCES = platformOS === 'android' ? 'Gallery' : 'Gallery,Camera';

/** The one photo that a review can have. */
export function ImageUpload({ imageIds, setImageIds, orderId, storeId }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isPicking, setIsPicking] = useState(false);
  const isFull = imageIds.length >= MAX_IMAGE_COUNT;

  const open = () => {
    setIsPicking(true);
    Analytics.clickEvent({ category: REVIEW_EVENTS.ADD_PHOTO, context: { orderId, storeId } });
  };
  return (
    <View style={[styles.row, { backgroundColor: value['color-basic-5'] }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={REVIEW_COPIES.ADD_PHOTO_PREFIX.trim()}
        disabled={isFull}
        onPress={open}
        style={[styles.add, { backgroundColor: value[isFull ? 'color-basic-30' : 'color-basic-0'] }]}
      >
        <SvgIcon icon="CameraPlus" color={isFull ? 'color-basic-60' : 'color-primary'} />
      </Pressable>
      {isFull ? (
        imageIds.map(id => (
          <UploadedImage
            key={id}
            id={id}
            onRemove={() => setImageIds(imageIds.filter(other => other !== id))}
          />
        ))
      ) : (
        <Text category="b3" style={styles.text}>
          <Text category="b3" weight="bold">
            {REVIEW_COPIES.ADD_PHOTO_PREFIX}
          </Text>
          {REVIEW_COPIES.ADD_PHOTO_SUFIX}
        </Text>
      )}
      {isPicking && (
        <MediaUploadWrapperModal
          bottomOffset={bottom + FOOTER_HEIGHT}
          analytics={{ category: REVIEW_EVENTS.UPLOAD, context: SOURCES }}
          handleUploadOptionSelect={selectedOption =>
            Analytics.clickEvent({
              category: REVIEW_EVENTS.UPLOAD,
              context: { selectedOption, option: SOURCES },
            })
          }
          onUpload={uploaded => {
            setIsPicking(false);
            if (uploaded.length <= MAX_IMAGE_COUNT)
              setImageIds([...imageIds, ...uploaded.map(({ mediaId }) => mediaId)]);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 12,
  },
  add: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  text: { flex: 1 },
});
