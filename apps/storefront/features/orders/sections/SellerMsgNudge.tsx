import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { ORDER_EVENTS } from '../events';

type Props = {
  onPress: () => void;
  storeName?: string;
  /** Media id. */
  storeLogo?: string;
};

const LOGO_SIZE = 28;
const event = { category: ORDER_EVENTS.SELLER_NOTE };

/** Says that the seller has left a note, with a link to it. */
export function SellerMsgNudge({ onPress, storeName, storeLogo = STORE_BRAND_FALLBACK }: Props) {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  useEffect(() => Analytics.impressionEvent(event), []);

  return (
    <Pressable
      accessibilityRole="button"
      testID={event.category}
      onPress={() => {
        onPress();
        Analytics.clickEvent(event);
      }}
      style={[
        styles.pill,
        { backgroundColor: value['color-basic-75'], minWidth: Math.min(144, 0.38 * width) },
      ]}
    >
      <StoreMedia
        mediaId={storeLogo}
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        resizeMode="cover"
        style={styles.logo}
      />
      <Text category="b1" color="color-basic-0" numberOfLines={1} style={styles.text}>
        {`You’ve a note from ${storeName}`}
      </Text>
      <SvgIcon icon="ChevronDown" width={20} height={20} color="color-basic-0" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 30,
  },
  logo: { borderRadius: LOGO_SIZE / 2 },
  text: { flexShrink: 1, maxWidth: '80%' },
});
