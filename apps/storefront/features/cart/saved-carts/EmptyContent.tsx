import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SAVED_CARTS_EVENTS } from './events';

type Props = { imageId: string; title: string; description: string; ctaText: string; onPressCta: () => void };

/** Replaces the list when there are no saved carts. */
export function EmptyContent({ imageId, title, description, ctaText, onPressCta }: Props) {
  useEffect(() => {
    Analytics.customEvent({ action: 'screen-view', category: SAVED_CARTS_EVENTS.CART_EMPTY_STATE });
    Analytics.impressionEvent({ category: SAVED_CARTS_EVENTS.EXPLORE_DORIV_BTN });
  }, []);
  const press = () => {
    Analytics.clickEvent({ category: SAVED_CARTS_EVENTS.EXPLORE_DORIV_BTN });
    onPressCta();
  };
  return (
    <View style={styles.page}>
      <CdnImage id={imageId} width={180} height={145} />
      <Text category="h3" color="color-basic-75" style={styles.title}>
        {title}
      </Text>
      <Text category="b2" weight="medium" color="color-basic-60" style={styles.text}>
        {description}
      </Text>
      <Button elevation={2} onPress={press} style={styles.button}>
        {ctaText}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: '20%', paddingHorizontal: 16 },
  title: { marginTop: '18%', textAlign: 'center' },
  text: { marginTop: 12, marginBottom: 32, textAlign: 'center' },
  button: { width: 180, height: 52, borderRadius: 12 },
});
