import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { PhoneWindow } from '@storefront/design/overlays/PhoneWindow';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { PreviewHeader } from '@storefront/ui-kit/media-upload/PreviewHeader';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

type Props = { uri: string; onClose: () => void; onError: () => void };

/** One picture over the whole screen. */
export function PictureViewer({ uri, onClose, onError }: Props) {
  const [isLoading, setIsLoading] = useState(true);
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
        <Image
          source={{ uri }}
          resizeMode="contain"
          aria-label="View Media"
          onLoad={() => setIsLoading(false)}
          onError={onError}
          style={styles.picture}
        />
        {isLoading && <ActivityIndicator size="large" style={styles.waiting} />}
      </View>
    </PhoneWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { flex: 1 },
  waiting: { position: 'absolute', top: '50%', alignSelf: 'center' },
});
