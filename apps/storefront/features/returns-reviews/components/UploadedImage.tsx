import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';

type Props = { id: string; size?: number; onRemove: () => void };

/** A photo with a button that removes it. */
export function UploadedImage({ id, size = 64, onRemove }: Props) {
  const { value } = useTheme();
  return (
    <View>
      <CdnImage
        id={id}
        width={size}
        height={size}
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
