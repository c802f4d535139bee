import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { countItemNudges } from '../data/cartLines';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';
import { CartSummary } from '../screen/CartSummary';

/** The screen's title, and what the coupons are for. */
export function HeaderTitle() {
  const cart = useCartViewData(useStoreInfo().storeId);
  return (
    <View>
      <HeaderText category={useIsDesktop() ? 'h4' : 'b1'} weight="bold">
        All coupons
      </HeaderText>
      <CartSummary
        itemCount={countItemNudges(cart?.cartItems ?? [])}
        totalAmount={cart?.bill?.discountedItemTotal ?? 0}
      />
    </View>
  );
}

export function HeaderRight({ onChatPress, eventLabel }: { onChatPress: () => void; eventLabel: string }) {
  const { value } = useTheme();
  useEffect(
    () => Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.COUPONS_CHAT, label: eventLabel }),
    [eventLabel],
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Chat"
      hitSlop={10}
      onPress={() => {
        Analytics.clickEvent({ category: CART_SCREEN_EVENTS.COUPONS_CHAT, label: eventLabel });
        onChatPress();
      }}
      style={[styles.chat, { backgroundColor: value['color-background-secondary'] }]}
    >
      <SvgIcon icon="Chat" width={16} height={16} />
    </Pressable>
  );
}

/** The header of the coupons' dialog, on large screens. */
export const ModalHeader = ({ closeModal }: { closeModal: () => void }) => (
  <View style={styles.modal}>
    <HeaderTitle />
    <Pressable accessibilityRole="button" accessibilityLabel="Close" hitSlop={12} onPress={closeModal}>
      <SvgIcon icon="Close" width={16} height={16} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  chat: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: SpacingValue['space-medium'],
    borderRadius: 18,
  },
  modal: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SpacingValue['space-large'],
    paddingBottom: 0,
  },
});
