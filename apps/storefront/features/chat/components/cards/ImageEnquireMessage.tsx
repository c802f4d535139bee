import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Logger } from '@storefront/shell/Logger';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CustomMessage } from '../../data/CustomMessage';

const LARGEST = 240;

/** A question about one of the store's pictures. */
export function ImageEnquireMessage({ message }: CustomMessageProps) {
  const { value } = useTheme();
  const side = Math.min(useWindowDimensions().width / 2, LARGEST);
  const [hasFailed, setHasFailed] = useState(false);
  const { imageUrl, text } = message.payload as Partial<CustomMessage<'imageEnquire'>['payload']>;

  const fail = () => {
    Logger.recordError(new Error(`No picture for message ${message.id}`));
    setHasFailed(true);
  };
  return (
    <View style={styles.card}>
      {!!imageUrl && !hasFailed && (
        <View style={[styles.box, { backgroundColor: value['color-basic-5'] }]}>
          <CdnImage id={imageUrl} width={side} height={side} style={styles.picture} onError={fail} />
        </View>
      )}
      <Text category="b1">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 100, gap: 8 },
  box: { alignSelf: 'flex-start', padding: 8, borderRadius: 12 },
  picture: { borderRadius: 8 },
});
