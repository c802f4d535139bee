import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EMPTY_COPIES } from '../copies';

/** Shows in an empty list of conversations. */
export function ChatEmptyScreen({ onCtaPress }: { onCtaPress: () => void }) {
  const width = 0.54 * useWindowDimensions().width;
  return (
    <View style={styles.page}>
      <CdnImage
        id="doriv/consumer_chat_empty"
        isImageKitEnabled
        width={width}
        height={0.61 * width}
        resizeMode="contain"
      />
      <Text category="h3" weight="bold" color="highest">
        {EMPTY_COPIES.title}
      </Text>
      <Text category="b2" color="medium" style={styles.text}>
        {EMPTY_COPIES.text}
      </Text>
      <Button color="positive" onPress={onCtaPress}>
        {EMPTY_COPIES.cta}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingValue['space-small'],
    padding: SpacingValue['space-xx-large'],
  },
  text: { textAlign: 'center' },
});
