import { PhoneWindow } from '@storefront/design/overlays/PhoneWindow';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { PreviewHeader } from '@storefront/ui-kit/media-upload/PreviewHeader';
import { Image, StyleSheet, View } from 'react-native';

type Props = { uri: string; onClose: () => void };

/** One picture over the whole screen. */
export function PictureViewer({ uri, onClose }: Props) {
  const { value } = useTheme();
  return (
    <PhoneWindow animationType="slide" onRequestClose={onClose}>
      <View style={[styles.screen, { backgroundColor: value['color-background-primary'] }]}>
        <PreviewHeader
          onBack={onClose}
          style={{}}
          backIconColor="color-basic-100"
          title={
            <Text category="b1" weight="bold" numberOfLines={1}>
              View Media
            </Text>
          }
        />
        <Image source={{ uri }} resizeMode="contain" aria-label="View Media" style={styles.picture} />
      </View>
    </PhoneWindow>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, picture: { flex: 1 } });
