import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';

const SIZE = 64;

/** A photo that can be taken away again. */
export function UploadedImage({ id, onRemove }: { id: string; onRemove: () => void }) {
  const { value } = useTheme();
  return (
    <View>
      <CdnImage
        id={id}
        width={SIZE}
        height={SIZE}
        resizeMode="cover"
        style={[styles.image, { borderColor: value['color-basic-15'] }]}
      />
      <View style={styles.remove}>
        <SvgIcon
          icon="CrossFilled"
          color="color-basic-75"
          accessibilityLabel="Remove the photo"
          hitSlop={8}
          onPress={onRemove}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  image: { borderWidth: 1, borderRadius: 12 },
  remove: { position: 'absolute', top: -12, right: -12 },
});
