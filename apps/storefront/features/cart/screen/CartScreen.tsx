import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useStoreRefetch } from '@storefront/features/store/data/useStoreRefetch';
import { getCanBlockStore } from '@storefront/features/store/getCanBlockStore';
import { StoreFrontBlockModal } from '@storefront/features/store/StoreFrontBlockModal';
import type { StoreTabs } from '@storefront/navigation/routes';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { ErrorView, ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { useCartStatus, useCartView } from '../data/useCartView';
import { useLoadCartView } from '../data/useLoadCartView';
import { CartMain } from './CartMain';
import { CartPageContainer } from './CartPageContainer';
import { CustomCartLinkHandler } from './CustomCartLinkHandler';
import { Placeholder } from './Placeholder';
import { StoreDeletedCartView } from './StoreDeletedCartView';
import { useCartHeader } from './useCartHeader';

type Props = BottomTabScreenProps<StoreTabs, 'Cart'>;

/** The cart for the open store. */
export function CartScreen({ navigation, route }: Props) {
  const { value } = useTheme();
  const store = useStoreInfo();
  const { key: cartKey, errorMessage } = route.params ?? {};
  useCartHeader(navigation);
  useRefetchOfClosedStore();

  useEffect(() => {
    const { VIEW_CONTENT } = META_PIXEL_EVENT_NAMES;
    fireMetaPixelEvents(VIEW_CONTENT, { content_name: META_PIXEL_CONTENT_NAME.CART_VIEW });
  }, []);

  useFocusEffect(
    useCallback(() => {
      // No banner for new messages: it would cover the cart, and the header counts them.
      const stopListening = AppEvent.listen(AppEventTypes.NEW_CHAT_MESSAGE, event => {
        event.handled = true;
      });
      return () => {
        stopListening();
        // The next visit shows the shopper's own cart.
        navigation.setParams({ key: undefined });
      };
    }, [navigation]),
  );

  if (getCanBlockStore(store)) return <StoreFrontBlockModal canShowModal />;
  return (
    <>
      <FocusAwareStatusBar
        translucent
        backgroundColor={value['color-background-primary']}
        barStyle="dark-content"
      />
      {store.enabled ? (
        // Inside the page, so that the header with its back button stays.
        <ResetErrorBoundary renderFailure={failure => <FailedCart {...failure} storeId={store.storeId} />}>
          <CartViewLoader storeId={store.storeId} cartKey={cartKey} errorMessage={errorMessage} />
        </ResetErrorBoundary>
      ) : (
        <CartPageContainer>
          <StoreDeletedCartView />
        </CartPageContainer>
      )}
    </>
  );
}

/** Loads the store's record again when the cart already says that the seller has closed for good. */
function useRefetchOfClosedStore() {
  const { storeId, slug, enabled } = useStoreInfo();
  const isClosed = useCartStatus(storeId) === 'STORE_INACTIVE';
  const refetch = useStoreRefetch(slug);
  useEffect(() => {
    if (isClosed && enabled) refetch();
  }, [isClosed, enabled, refetch]);
}

type FailedProps = ComponentProps<typeof ErrorView> & { storeId: string };

/** Retries by itself once there is a newer cart, as after changes made without a network were sent. */
function FailedCart({ storeId, ...failure }: FailedProps) {
  const { onRetry } = failure;
  const cart = useCartView(storeId);
  const [cartThen] = useState(cart);
  useEffect(() => {
    if (cart !== cartThen) onRetry();
  }, [cart, cartThen, onRetry]);
  return <ErrorView {...failure} />;
}

type LoaderProps = { storeId: string; cartKey?: string; errorMessage?: string };

/** Draws the cart once it is up to date. */
function CartViewLoader({ storeId, cartKey, errorMessage }: LoaderProps) {
  const { isLoading, canShowCustomCartHandlerModal, setShowCustomCartHandlerModal, customCartChoiceHandler } =
    useLoadCartView(storeId, cartKey);
  return (
    <>
      <CartPageContainer>
        {isLoading ? <Placeholder /> : <CartMain storeId={storeId} errorMessage={errorMessage} />}
      </CartPageContainer>
      {!isLoading && (
        <CustomCartLinkHandler
          canShowModal={canShowCustomCartHandlerModal}
          storeId={storeId}
          setShowCustomCartHandlerModal={setShowCustomCartHandlerModal}
          onReplaceItemsCb={() => customCartChoiceHandler({ canMergeItems: false })}
        />
      )}
    </>
  );
}
