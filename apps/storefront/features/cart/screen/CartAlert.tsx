import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { BlockedInfo } from '@storefront/features/chat/data/useCreateChatConversation';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCustomItems, isCustomItemOlderThanOneDay } from '../data/cartLines';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';
import { alertFor, type CartAlertRecord } from './alertFor';
import { useCustomProductEnquiryChat } from './useCustomProductEnquiryChat';

type Props = {
  cartStatus: string;
  storeId: string;
  /** Whether the shopper may write to the store; if not, it shows a notice. */
  checkIsChatBlocked?: (blockedInfo?: BlockedInfo) => boolean;
};

export const COPIES = {
  ENQUIRY_MESSAGE: 'Are all the products available? I added these via the link shared by you.',
  ENQUIRY_SUCCESS_MESSAGE: 'Query sent to seller over chat',
};
const IS_NATIVE = !isPlatform('web');

/** Why a cart can't be ordered, or what to ask the seller first. */
export function CartAlert({ cartStatus, storeId, checkIsChatBlocked }: Props) {
  const cart = useCartViewData(storeId);
  const navigation = useNavigation<StorefrontNavigation>();
  const [showToast] = useToast();
  const { sendEnquiryMessage, blockedInfo } = useCustomProductEnquiryChat(storeId);

  const oldItems = getCustomItems(cart?.cartItems ?? []).filter(({ item }) =>
    isCustomItemOlderThanOneDay(item.createdAt),
  );
  const alert = alertFor({ cartStatus, storeName: cart?.store?.name, hasOldItems: oldItems.length > 0 });
  const event = {
    category: CART_SCREEN_EVENTS.CHAT_TO_CONFIRM,
    context: { cartId: cart?.id, cartType: cart?.cartType, billAmount: cart?.bill?.billTotal },
  };
  const isWarning = alert?.type === 'WARNING';
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each cart that asks for it.
  useEffect(() => {
    if (isWarning) Analytics.impressionEvent(event);
  }, [isWarning, JSON.stringify(event.context)]);

  if (!alert?.text) return null;

  const askSeller = () => {
    Analytics.clickEvent(event);
    if (checkIsChatBlocked?.(blockedInfo) ?? true) {
      const customProductList = oldItems.map(({ item }) => item.name ?? '');
      sendEnquiryMessage({ text: COPIES.ENQUIRY_MESSAGE, customProductList }, () => {
        if (!IS_NATIVE) showToast(COPIES.ENQUIRY_SUCCESS_MESSAGE);
      });
    }
    if (IS_NATIVE) navigation.navigate('ChatConversation', { storeId });
  };
  return <Alert {...alert} ctaCallback={askSeller} />;
}

/** A boxed notice with at most one button. */
export function Alert({ type, text, ctaText, ctaCallback }: CartAlertRecord & { ctaCallback?: () => void }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const [border, background, ink] =
    type === 'WARNING'
      ? (['color-warning-100', 'color-warning-25', 'color-warning-800'] as const)
      : (['color-critical-50', 'color-critical-25', 'color-critical-400'] as const);
  return (
    <View
      role="alert"
      collapsable={false}
      aria-live="polite"
      style={[
        styles.box,
        isLarge && styles.large,
        { borderColor: value[border], backgroundColor: value[background] },
      ]}
    >
      <Text category={isLarge ? 's3' : 'b2'} color={ink}>
        {text}
      </Text>
      {!!ctaText && (
        <Text
          category={isLarge ? 'btn3' : 'btn5'}
          color={ink}
          role="button"
          suppressHighlighting
          onPress={ctaCallback}
          style={styles.action}
        >
          {ctaText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: SpacingValue['space-medium'],
    padding: SpacingValue['space-medium'],
    borderWidth: 1,
    borderRadius: 16,
  },
  large: { gap: SpacingValue['space-large'], padding: SpacingValue['space-x-large'] },
  action: { alignSelf: 'flex-start' },
});
