import { useIsRead } from '@platform/useIsRead';
import { useIsFocused } from '@react-navigation/native';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { AddressList } from '@storefront/features/address/AddressList';
import { AppointmentErrorSnackbar } from '@storefront/features/cart/bill/AppointmentErrorSnackbar';
import { CouponErrorSnackbar } from '@storefront/features/cart/bill/CouponErrorSnackbar';
import { CART_V2_ERRORS_STATUS, getCartErrorStatus } from '@storefront/features/cart/data/cartStatus';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import { useCartView } from '@storefront/features/cart/data/useCartView';
import { PreCheckoutAddEmailDialog } from '@storefront/features/cart/dialogs/PreCheckoutAddEmailDialog';
import { PreCheckoutDialog } from '@storefront/features/cart/dialogs/PreCheckoutDialog';
import { CartError } from '@storefront/features/cart/screen/CartError';
import { StoreDeleteErrorSnackbarProvider } from '@storefront/features/store/StoreDeleteErrorSnackbarProvider';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { useIsKeyboardShown } from '@storefront/ui-kit/hooks/useKeyboard';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { CartContent } from './components/cart/CartContent';
import { useCartActions } from './components/cart/useCartActions';
import { useCheckoutDetails } from './components/cart/useCheckoutDetails';
import { useDeliveryAddress } from './components/cart/useDeliveryAddress';
import { CartAddressBottomSheet } from './components/sheets/CartAddressBottomSheet';
import { CartProceedBottomSheet } from './components/sheets/CartProceedBottomSheet';
import { GuestCheckoutBottomSheet } from './components/sheets/GuestCheckoutBottomSheet';
import { GuestUserLoginFlow } from './components/sign-in/GuestUserLoginFlow';
import { COPIES } from './copies';
import { useCouponInvalidHandler } from './data/useCouponInvalidHandler';
import { useCreateAndConfirmFreeOrder } from './data/useCreateAndConfirmFreeOrder';
import { ADDRESS_BOTTOM_SHEET_STATE } from './logic/addressBottomSheetState';
import { bottomArea } from './logic/bottomArea';
import { proceedSteps } from './logic/proceedSteps';
import { useAddressBottomSheetMeta } from './logic/useAddressBottomSheetMeta';
import { useInvalidAppointmentHandler } from './useInvalidAppointmentHandler';
import { useIsEmailToBeAdded } from './useIsEmailToBeAdded';

export type CartLayoutProps = {
  storeId: string;
  /** A change of the cart is being sent. */
  cartSyncing: boolean;
  /** Why the payment returned to the cart. */
  errorMessage?: string;
  /** Whether the shopper is told that the seller gets the details. */
  canShowPreCheckoutDialog: boolean;
};

const ADD_USER_DETAILS = 'Add User Details';
const LEAST_SHEET_HEIGHT = 300;

/** A store's cart on a phone: the products, and a sheet below with the next step to the order. */
export function SmallScreenLayout({
  storeId,
  cartSyncing,
  errorMessage,
  canShowPreCheckoutDialog,
}: CartLayoutProps) {
  const isFocused = useIsFocused();
  const isKeyboardShown = useIsKeyboardShown();
  const signedIn = useSignedIn();
  const view = useCartView(storeId);
  const cart = view?.cartViewData ?? null;
  const cartStatus = view?.cartStatus ?? 'EMPTY_CART';
  const { name, email, isComplete, isGuestFlow, guestDetails, readProfile, isReading } =
    useCheckoutDetails(storeId);
  const isEmailToBeAdded = useIsEmailToBeAdded(cart);
  const actions = useCartActions(storeId);
  const couponError = useCouponInvalidHandler({ checkoutErrorMsg: errorMessage, cart });
  const appointmentError = useInvalidAppointmentHandler({ cart });
  const { createConfirmFreeOrder, loading } = useCreateAndConfirmFreeOrder();

  /** The sign-in's first step; null while the sign-in is closed. */
  const [loginScreen, setLoginScreen] = useState<string | null>(null);
  const [isAddressListOpen, setAddressListOpen] = useState(false);
  const [dialog, setDialog] = useState<'CONSENT' | 'EMAIL' | null>(null);
  const [sheetHeight, setSheetHeight] = useState(LEAST_SHEET_HEIGHT);
  const [billTop, setBillTop] = useState(0);
  const scrollView = useRef<ScrollViewInstance>(null);

  const isPhysical = isPhysicalCart(cart);
  const { address, addressListLength, selectAddress } = useDeliveryAddress(storeId, loginScreen !== null);
  const addressSheet = useAddressBottomSheetMeta({
    isPhysical: isPhysical && cart !== null,
    addressListLength,
    userSelectedAddress: address,
  });

  const finalTotal = cart?.bill?.finalBillTotal ?? ZERO_PRICE;
  const isRead = useIsRead([cartStatus, finalTotal, isComplete, addressSheet?.CTA_TEXT, dialog].join());

  const openLoginFlow = (screen = signedIn ? 'UserDetails' : 'PhoneNo') => setLoginScreen(screen);
  const openGuestAddress = () => openLoginFlow('GuestAdressForm');
  const steps = proceedSteps(
    {
      cart,
      isDetailsComplete: isComplete,
      address,
      isValidAddress: addressSheet?.IS_VALID_ADDRESS,
      addressListLength,
      isEmailToBeAdded,
      canShowPreCheckoutDialog,
    },
    {
      openLoginFlow,
      openAddressList: () => setAddressListOpen(true),
      openEmailDialog: () => setDialog('EMAIL'),
      setConsentDialogOpen: isOpen => setDialog(isOpen ? 'CONSENT' : null),
      removeChangedItems: actions.removeChangedItems,
      createFreeOrder: () => isRead() && createConfirmFreeOrder(),
      openPayment: actions.openPayment,
    },
  );

  const continueFromDialog = () => {
    if (finalTotal > ZERO_PRICE || isRead()) steps.onDialogContinue();
  };

  const hasSlotOrFormError = CART_V2_ERRORS_STATUS.includes(cartStatus);
  const isBlocked = cartStatus === 'STORE_BLOCKED';
  const isOutOfReach = cart?.serviceabilityType === 'UNSERVICEABLE';
  const area = bottomArea({
    cartStatus,
    errorStatus: getCartErrorStatus(cart?.cartItems, cartStatus),
    isPhysical,
    isGuestWithDetails: isGuestFlow && Boolean(guestDetails),
    isDetailsComplete: isComplete,
  });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > LEAST_SHEET_HEIGHT) setSheetHeight(height);
  };
  const sheet = {
    storeId,
    cartId: cart?.id,
    onLayout,
    showDetailedBill: () => scrollView.current?.scrollTo({ y: billTop - SpacingValue['space-medium'] }),
    isPaymentDown: view?.payments.active !== true,
    paymentDowntimeMessage: view?.payments.message,
  };
  const isProceedDisabled = !cart?.bill?.items?.length || hasSlotOrFormError;

  return (
    <View style={styles.screen}>
      <IOScrollView
        ref={scrollView}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <CartContent
          {...{ storeId, cartSyncing, name, email, actions }}
          onEditDetails={() => openLoginFlow('UserDetails')}
          getBillComponentLayout={({ y }) => setBillTop(y)}
        />
        <View style={{ height: sheetHeight + 2 * SpacingValue['space-medium'] }} />
      </IOScrollView>

      {loginScreen !== null && (
        <GuestUserLoginFlow
          showLoginFlow
          setShowLoginFlow={isShown => !isShown && setLoginScreen(null)}
          analyticsContext={{ cartId: cart?.id ?? '' }}
          initialScreen={loginScreen}
          name={name}
          email={email}
          isRegistered={!isGuestFlow}
          createAccountCheck={!isGuestFlow}
          phoneNo={isGuestFlow ? guestDetails?.phoneNumber : ''}
        />
      )}

      {/* Hidden while the keyboard is open, as the sheet would cover the note field. */}
      <View style={[styles.sheet, isKeyboardShown && styles.hidden]}>
        {area === 'GUEST_ADDRESS' && (
          <CartAddressBottomSheet
            {...sheet}
            {...(guestDetails?.address
              ? {
                  title: 'Address',
                  description: guestDetails.address,
                  ctaText: ADDRESS_BOTTOM_SHEET_STATE.SERVICEABLE_ADDRESS.CTA_TEXT,
                  onPressCta: steps.proceedToPayment,
                }
              : {
                  title: ADDRESS_BOTTOM_SHEET_STATE.NO_ADDRESS.TITLE,
                  description: ADDRESS_BOTTOM_SHEET_STATE.NO_ADDRESS.DESCRIPTION,
                  ctaText: ADDRESS_BOTTOM_SHEET_STATE.NO_ADDRESS.CTA_TEXT,
                  onPressCta: openGuestAddress,
                })}
            showErrorMessage={isOutOfReach || addressSheet?.SHOW_ERROR_MESSAGE}
            hideCheveronIcon={addressSheet?.HIDE_CHEVRON_ICON}
            addressIcon={addressSheet?.ADDRESS_ICON}
            addressListLength={1}
            onChangeLocation={openGuestAddress}
            isProceedDisabled={isProceedDisabled || isOutOfReach}
            show
          />
        )}
        {area === 'GUEST_CHECKOUT' && (
          <GuestCheckoutBottomSheet
            storeId={storeId}
            open={isFocused}
            onLayout={onLayout}
            setShowLoginFlow={() => openLoginFlow()}
          />
        )}
        {area === 'ORDER' && addressSheet && (
          <CartAddressBottomSheet
            {...sheet}
            title={addressSheet.TITLE}
            description={addressSheet.DESCRIPTION}
            ctaText={isComplete ? addressSheet.CTA_TEXT : ADD_USER_DETAILS}
            onPressCta={(address && readProfile) || steps.onAddressSheetCta}
            showErrorMessage={addressSheet.SHOW_ERROR_MESSAGE}
            hideCheveronIcon={addressSheet.HIDE_CHEVRON_ICON}
            addressIcon={addressSheet.ADDRESS_ICON}
            addressListLength={addressListLength}
            onChangeLocation={() => setAddressListOpen(true)}
            isProceedDisabled={isProceedDisabled}
            show={isFocused && dialog !== 'CONSENT'}
          />
        )}
        {area === 'ORDER' && !isPhysical && (
          <CartProceedBottomSheet
            {...sheet}
            cartStatus={cartStatus}
            ctaText={
              isComplete
                ? COPIES[finalTotal > ZERO_PRICE ? 'PROCEED_TO_PAYMENT' : 'BUY_FOR_FREE']
                : ADD_USER_DETAILS
            }
            onPressCta={readProfile ?? steps.onProceedSheetCta}
            loading={loading}
            show
          />
        )}
      </View>
      {area === 'ERROR' && <CartError storeId={storeId} open={isFocused} onLayout={onLayout} />}
      {area === 'ORDER' && isAddressListOpen && (
        <AddressList storeId={storeId} open setOpen={setAddressListOpen} setAddressSelected={selectAddress} />
      )}

      {!isBlocked && (
        <>
          {canShowPreCheckoutDialog && (
            <PreCheckoutDialog
              showDialog={dialog === 'CONSENT'}
              closeDialog={() => setDialog(null)}
              onPressContinue={continueFromDialog}
              cartId={cart?.id ?? ''}
              cartType={cart?.cartType}
            />
          )}
          <PreCheckoutAddEmailDialog
            canShowDialog={dialog === 'EMAIL'}
            onCloseDialog={() => setDialog(null)}
            onPressContinue={continueFromDialog}
          />
          <CouponErrorSnackbar
            {...couponError}
            extraStyle={{ marginBottom: sheetHeight - 2 * SpacingValue['space-large'] }}
          />
          <AppointmentErrorSnackbar {...appointmentError} ctaText="Choose" cart={cart} />
        </>
      )}
      <StoreDeleteErrorSnackbarProvider addBottomPadding />
      <OverlayLoader visible={cartSyncing || loading || isReading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  sheet: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  hidden: { display: 'none' },
  content: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'] },
});
