import { useIsInFront } from '@platform/useIsInFront';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Modal } from '@storefront/design/overlays/Modal';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StoreRoutes } from '@storefront/navigation/routes';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useCartViewData } from '../data/useCartView';
import { AllCoupons } from './AllCoupons';
import { HeaderRight, HeaderTitle } from './CouponScreenHeader';
import { CouponListPlaceholder } from './CouponsList';

/** All coupons of the store in view, for shoppers who are signed in. */
export function CouponScreen({ navigation }: NativeStackScreenProps<StoreRoutes, 'Coupons'>) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const signedIn = useSignedIn();
  const { storeId } = useStoreInfo();
  const cartId = useCartViewData(storeId)?.id;
  const { goBack, navigate } = useScreenSteps();

  const isInFront = useIsInFront();
  useEffect(() => {
    // From beneath, "back" would close the page above.
    if (signedIn || !isInFront) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('Home', { screen: 'Shop' });
  }, [navigation, signedIn, isInFront]);

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => <HeaderTitle />,
        headerRight: () => (
          <HeaderRight
            onChatPress={() => navigation.navigate('ChatConversation', { storeId })}
            eventLabel={signedIn && cartId ? `cartId: ${cartId}` : ''}
          />
        ),
      }),
    [navigation, storeId, signedIn, cartId],
  );
  if (!signedIn) return <CouponListPlaceholder />;

  // Also called when the answer to a coupon comes.
  const closeModal = () => {
    if (navigation.canGoBack()) goBack();
    else navigate('Home', { screen: 'Cart' });
  };
  if (isLarge)
    return (
      <Modal
        showModal
        setShowModal={closeModal}
        component={<AllCoupons closeModal={closeModal} />}
        modalStyles={{ modalBodyStyle: styles.modal }}
      />
    );
  return (
    <>
      <FocusAwareStatusBar
        translucent
        backgroundColor={value['color-background-primary']}
        barStyle="dark-content"
      />
      <AllCoupons closeModal={closeModal} />
    </>
  );
}

const styles = StyleSheet.create({
  modal: {
    minWidth: 740,
    height: 700,
    minHeight: 500,
    maxHeight: 700,
    padding: 0,
    borderRadius: 24,
    overflow: 'hidden',
  },
});
