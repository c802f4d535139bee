import { useIsRead } from '@platform/useIsRead';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';

type ContentProps = {
  storeId: string;
  onReplaceItemsCb: () => void;
  setShowCustomCartHandlerModal: (isShown: boolean) => void;
};

export const CONST = {
  TITLE_COPY: 'You currently have items in your cart!',
  DESCRIPTION_COPY: 'You will have to clear them before adding products from the link?',
  REPLACE_BTN_TXT_COPY: 'Replace items',
  CANCEL_BTN_TXT_COPY: 'Cancel',
  MAX_DESKTOP_WIDTH: 410,
};

/**
 * Asks what to do with the shopper's own items when a link opens a shared cart. Only its buttons close it.
 */
export function CustomCartLinkHandler({ canShowModal, ...rest }: ContentProps & { canShowModal: boolean }) {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  const isLarge = useIsDesktop();
  return (
    <BottomSheet
      open={canShowModal}
      disableBackdropClose
      disableHardwareBackClose
      disableEscapeKeyClose
      style={[
        styles.sheet,
        { borderColor: value['color-basic-5'] },
        isLarge && { ...styles.large, width: Math.min(CONST.MAX_DESKTOP_WIDTH, 0.28 * width) },
      ]}
    >
      <CustomCartLinkHandlerComponent {...rest} />
    </BottomSheet>
  );
}

function CustomCartLinkHandlerComponent(props: ContentProps) {
  const { storeId, onReplaceItemsCb, setShowCustomCartHandlerModal } = props;
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useIsDesktop();
  const cartId = useCartViewData(storeId)?.id;
  const isRead = useIsRead();
  const event = { label: cartId, context: storeId };

  useEffect(() => {
    if (!cartId) return;
    for (const category of [CART_SCREEN_EVENTS.KEEP_ITEMS, CART_SCREEN_EVENTS.REPLACE_ITEMS])
      Analytics.impressionEvent({ category, label: cartId, context: storeId });
  }, [cartId, storeId]);

  const replace = () => {
    if (!isRead()) return;
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.REPLACE_ITEMS, ...event });
    onReplaceItemsCb();
  };
  return (
    <View style={[styles.content, { paddingBottom: SpacingValue['space-large'] + bottom }]}>
      <Text category={isLarge ? 'h4' : 'b1'} weight="bold">
        {CONST.TITLE_COPY}
      </Text>
      <Text category="b2" color="medium">
        {CONST.DESCRIPTION_COPY}
      </Text>
      <View style={styles.buttons}>
        <Button
          elevation={1}
          onPress={() => setShowCustomCartHandlerModal(false)}
          style={[
            styles.button,
            {
              borderWidth: 1,
              borderColor: value['color-critical-100'],
              backgroundColor: value['color-basic-0'],
            },
          ]}
          textStyle={{ color: value['color-critical'] }}
        >
          {CONST.CANCEL_BTN_TXT_COPY}
        </Button>
        <Button color="positive" elevation={1} onPress={replace} style={styles.button}>
          {CONST.REPLACE_BTN_TXT_COPY}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderWidth: StyleSheet.hairlineWidth, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  large: { borderRadius: 20 },
  content: { gap: SpacingValue['space-x-small'], padding: SpacingValue['space-large'] },
  buttons: { flexDirection: 'row', gap: SpacingValue['space-small'], marginTop: SpacingValue['space-small'] },
  button: { flex: 1, borderRadius: 12 },
});
