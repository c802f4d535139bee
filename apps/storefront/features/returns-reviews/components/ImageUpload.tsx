import { platformOS } from '@platform/platformOS';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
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
const LARGE = 104;
const SOURCES = platformOS === 'android' ? 'Gallery' : 'Gallery,Camera';

/** The one photo that a review can have. */
export function ImageUpload({ imageIds, setImageIds, orderId, storeId }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isPicking, setIsPicking] = useState(false);
  const isDesktop = useIsDesktopWeb();
  const isFull = imageIds.length >= MAX_IMAGE_COUNT;

  const open = () => {
    setIsPicking(true);
    Analytics.clickEvent({ category: REVIEW_EVENTS.ADD_PHOTO, context: { orderId, storeId } });
  };
  const photos = imageIds.map(id => (
    <UploadedImage
      key={id}
      id={id}
      size={isDesktop ? LARGE : undefined}
      onRemove={() => setImageIds(imageIds.filter(other => other !== id))}
    />
  ));
  const invitation = (
    <Text category="b3" style={styles.text}>
      <Text category="b3" weight="bold">
        {REVIEW_COPIES.ADD_PHOTO_PREFIX}
      </Text>
      {REVIEW_COPIES.ADD_PHOTO_SUFIX}
    </Text>
  );
  const add = {
    accessibilityRole: 'button',
    accessibilityLabel: REVIEW_COPIES.ADD_PHOTO_PREFIX.trim(),
  } as const;

  return (
    <>
      {isDesktop ? (
        <View style={styles.row}>
          <Pressable
            {...add}
            disabled={isFull}
            onPress={open}
            style={[
              styles.dashed,
              { borderColor: value['color-basic-30'] },
              isFull ? styles.large : styles.wide,
            ]}
          >
            <SvgIcon
              icon={isFull ? 'Plus' : 'CameraPlus'}
              color={isFull ? 'color-basic-60' : 'color-primary'}
            />
            {!isFull && invitation}
          </Pressable>
          {photos}
        </View>
      ) : (
        <View style={[styles.row, styles.strip, { backgroundColor: value['color-basic-5'] }]}>
          <Pressable
            {...add}
            disabled={isFull}
            onPress={open}
            style={[styles.add, { backgroundColor: value[isFull ? 'color-basic-30' : 'color-basic-0'] }]}
          >
            <SvgIcon icon="CameraPlus" color={isFull ? 'color-basic-60' : 'color-primary'} />
          </Pressable>
          {isFull ? photos : invitation}
        </View>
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
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 16 },
  strip: { padding: 12, borderRadius: 12 },
  add: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  text: { flexShrink: 1 },
  dashed: {
    height: LARGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
  large: { width: LARGE },
  wide: { flex: 1, flexDirection: 'row', gap: 12 },
});
