import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { MediaUploadModal } from '@storefront/ui-kit/media-upload/MediaUploadModal';
import { type Dispatch, type SetStateAction, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { RETURN_COPIES } from '../copies';
import { UploadedImage } from './UploadedImage';

type Props = { selectedMedia: string[]; setSelectedMedia: Dispatch<SetStateAction<string[]>> };

const UPLOAD_LIMIT = 6;
const CAMERA_ICON_COLOR = '#B52A6B';

/** Photos of the problem. */
export function AddPhoto({ selectedMedia, setSelectedMedia }: Props) {
  const { value } = useTheme();
  const [isPicking, setIsPicking] = useState(false);
  const free = UPLOAD_LIMIT - selectedMedia.length;
  const open = () => setIsPicking(true);
  const camera = (
    <View style={[styles.camera, { backgroundColor: value['color-basic-0'] }]}>
      <SvgIcon icon="CameraPlus" color={CAMERA_ICON_COLOR} />
    </View>
  );

  return (
    <>
      {selectedMedia.length ? (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.photos}
        >
          {selectedMedia.map(id => (
            <UploadedImage
              key={id}
              id={id}
              onRemove={() => setSelectedMedia(ids => ids.filter(other => other !== id))}
            />
          ))}
          {free > 0 && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={RETURN_COPIES.ADD_PHOTO}
              onPress={open}
              style={[styles.more, { backgroundColor: value['color-basic-5'] }]}
            >
              {camera}
            </Pressable>
          )}
        </ScrollView>
      ) : (
        <Pressable
          accessibilityRole="button"
          onPress={open}
          style={[styles.strip, { backgroundColor: value['color-basic-5'] }]}
        >
          {camera}
          <Text category="b3" style={styles.text}>
            <Text category="b3" weight="bold">
              {RETURN_COPIES.ADD_PHOTO}
            </Text>
            {RETURN_COPIES.ADD_PHOTO_SUBTEXT}
          </Text>
        </Pressable>
      )}
      {isPicking && (
        <MediaUploadModal
          supportedMediaTypes={['photo']}
          limit={free}
          onUpload={(uploaded = []) => {
            setIsPicking(false);
            const ids = new Set(uploaded.slice(0, free).map(({ mediaId }) => mediaId));
            setSelectedMedia(held => [...held, ...ids]);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  photos: { gap: 16, paddingTop: 12, paddingRight: 12 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12, borderRadius: 12 },
  more: { borderRadius: 12 },
  camera: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  text: { flex: 1 },
});
