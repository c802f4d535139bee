import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartStatus, useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useStoreDelivery } from '@storefront/features/store/useStoreDelivery';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { CHECKOUT_EVENTS } from '../../data/events';
import { ADDRESS_BOTTOM_SHEET_STATE } from '../../logic/addressBottomSheetState';
import { proceedEvent } from '../../logic/proceedEvent';
import { BillAmount } from './BillAmount';
import { CartSheet, type PaymentDowntime } from './CartSheet';
import { DeliveryInfo } from './DeliveryInfo';

type Props = PaymentDowntime &
  Pick<ViewProps, 'onLayout'> & {
    storeId: string;
    cartId?: string;
    title: string;
    description: string;
    ctaText: string;
    onPressCta: () => void;
    onChangeLocation: () => void;
    showDetailedBill: () => void;
    addressListLength: number;
    /** Says that the store doesn't deliver to the address. */
    showErrorMessage?: boolean;
    hideCheveronIcon?: boolean;
    addressIcon?: IconName;
    /** Disables the button to the payment only. */
    isProceedDisabled?: boolean;
    /** The sheet is being reported as seen for the first time. */
    show: boolean;
  };

/** A cart's delivery address, delivery service and total, with the next step to the order. */
export function CartAddressBottomSheet({
  storeId,
  cartId,
  title,
  description,
  ctaText,
  onPressCta,
  onChangeLocation,
  showDetailedBill,
  addressListLength,
  showErrorMessage = false,
  hideCheveronIcon = false,
  addressIcon = 'Location',
  isProceedDisabled = false,
  show,
  isPaymentDown = false,
  ...sheet
}: Props) {
  const { value } = useTheme();
  const { name } = useStoreInfo();
  const cart = useCartViewData(storeId);
  const isChanged = useCartStatus(storeId) === 'ITEMS_ATTRIBUTES_CHANGED';
  const { isWaiting } = useStoreDelivery();
  const isProceed = ctaText === ADDRESS_BOTTOM_SHEET_STATE.SERVICEABLE_ADDRESS.CTA_TEXT;

  const { ADD_ADDRESS, CHANGE_ADDRESS, SELECT_ADDRESS } = CHECKOUT_EVENTS;
  const addressEvent = {
    category: showErrorMessage ? CHANGE_ADDRESS : SELECT_ADDRESS,
    label: cartId,
    context: showErrorMessage && addressListLength ? 'unserviceable' : '',
  };
  useOnMount(() => {
    if (!show) return;
    Analytics.impressionEvent(addressEvent);
    if (isProceed) Analytics.impressionEvent(proceedEvent(cart, ['cartId', 'billAmount', 'cartType']));
    else
      Analytics.impressionEvent(
        addressListLength ? addressEvent : { ...addressEvent, category: ADD_ADDRESS },
      );
  });

  const changeAddress = () => {
    Analytics.clickEvent(addressEvent);
    onChangeLocation();
  };

  return (
    <CartSheet isPaymentDown={isPaymentDown} {...sheet}>
      <View style={styles.row}>
        <Pressable accessibilityRole="button" onPress={changeAddress} style={styles.address}>
          <Text category="h5" weight="bold" color="highest" style={styles.title}>
            {title}
          </Text>
          <Text category="b3" color="medium" numberOfLines={1}>
            {description}
          </Text>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Change address"
          disabled={isChanged}
          onPress={changeAddress}
          style={[styles.chip, { borderColor: value['color-basic-15'] }, isChanged && styles.disabled]}
        >
          <SvgIcon icon={addressIcon} width={20} height={20} color="color-primary" />
          {!hideCheveronIcon && <SvgIcon icon="ChevronDown" width={16} height={16} />}
        </Pressable>
      </View>
      <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
      {showErrorMessage ? (
        <Text category="b3" color="critical">
          {`Oops, looks like ${name} doesn't deliver to this location`}
        </Text>
      ) : (
        <DeliveryInfo storeId={storeId} isLoading={isWaiting} />
      )}
      <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
      <View style={styles.row}>
        <BillAmount
          amount={cart?.bill?.billTotal ?? 0}
          linkText="View Detailed Bill"
          onPress={showDetailedBill}
        />
        <Button
          size="large"
          disabled={isChanged || (isProceed && (isPaymentDown || isProceedDisabled))}
          onPress={onPressCta}
          style={styles.button}
        >
          {ctaText}
        </Button>
      </View>
    </CartSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  address: { width: '70%', gap: 2 },
  title: { textTransform: 'capitalize' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  disabled: { opacity: 0.5 },
  line: { marginTop: 12, marginBottom: 12 },
  // Leaves room for "Proceed to payment" on a narrow phone.
  button: { flex: 3, paddingHorizontal: 8 },
});
