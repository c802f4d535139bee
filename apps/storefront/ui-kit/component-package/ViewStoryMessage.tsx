import { Text } from '@storefront/design/text/Text';
import { memo } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { CdnImage } from '../media/CdnImage';
import { Divider } from '../widgets/Divider';
import type { ChatMessage } from './ChatMessage';

type Props = {
  message: ChatMessage<{
    /** A media id or an address. */
    imageUrl: string;
    highlightName: string;
    text: string;
  }>;
  onPress?: () => void;
};

const INK = '#18274D';
const MIN_WIDTH = 200;
/** On the narrowest phones the minimum width applies. */
const WIDTH = Math.max(MIN_WIDTH, Math.min(Dimensions.get('window').width / 1.75, 240));

/** A shopper's question about a store's story. */
export function ViewStoryMessageComponent({ message, onPress }: Props) {
  const { imageUrl, highlightName, text } = message.payload ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.story}>
        <CdnImage id={imageUrl} width={WIDTH} height={120} showLoader />
        <View style={styles.band}>
          <Text category="b1" weight="bold" color="color-basic-0">
            {highlightName}
          </Text>
        </View>
      </View>
      <Text category="b1" weight="regular" color="color-basic-75" style={styles.text}>
        {text}
      </Text>
      <Pressable accessibilityRole="button" hitSlop={{ top: 8, bottom: 8 }} onPress={onPress}>
        <Divider />
        <Text category="btn3" weight="bold" color={INK} style={styles.action}>
          View Story
        </Text>
      </Pressable>
    </View>
  );
}

export const ViewStoryMessage = memo(ViewStoryMessageComponent);

const styles = StyleSheet.create({
  card: { gap: 8, minWidth: MIN_WIDTH, maxWidth: WIDTH, borderRadius: 16, backgroundColor: '#F0F0F5' },
  story: { borderRadius: 16, overflow: 'hidden' },
  band: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: INK },
  text: { paddingHorizontal: 8 },
  action: { paddingVertical: 12, textAlign: 'center' },
});
