import { useNavigation } from '@react-navigation/native';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootNavigation } from '@storefront/navigation/DorivContext';
import {
  useBottomBarOperations,
  useBottomBarScroll,
} from '@storefront/navigation/main-tabs/BottomBarScrollContext';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { prefetchData, writeData } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { usePaginator } from '@storefront/shell/dataCache/usePaginator';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { ErrorView } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { useEffect, useRef, useState } from 'react';
import { FlatList, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clearAllCarts } from '../data/CartSync';
import { CART_API_ERRORS } from '../data/CartView';
import { FetchClearCartFeedbackOptions } from '../data/ClearCartFeedbackOptions';
import { CartList, type CartListItem } from '../data/SavedCarts';
import { AbandonedCartCard } from './AbandonedCartCard';
import { AbandonedCartsLoader } from './AbandonedCartsLoader';
import { COPIES } from './copies';
import { EmptyContent } from './EmptyContent';
import { FeedbackSnackbar } from './FeedbackSnackbar';
import { GenericFeedbackCard } from './GenericFeedbackCard';
import { ListFooter } from './ListFooter';

export const LIST = { type: 'ABANDONED_CARTS_LIST' };

type Thanks = { storeName?: string };

export function CartsList() {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { carts, nextPageCursor } = useData(CartList(LIST));
  const fetchPage = usePaginator(CartList, LIST);
  const [loadMore, isLoadingMore, failure] = useRun(async () => {
    if (nextPageCursor) await fetchPage?.(nextPageCursor);
  });
  const [isAskingWhy, setIsAskingWhy] = useState(false);
  const [thanks, setThanks] = useState<Thanks>();
  const list = useRef<FlatList<CartListItem>>(null);
  const onScroll = useBottomBarScroll('Carts');
  const { resetPageScroll } = useBottomBarOperations();
  const clearAll = useClearAll(() => setIsAskingWhy(true));

  useEffect(() => prefetchData(FetchClearCartFeedbackOptions()), []);

  const isEmpty = carts.length === 0;
  const hasMoreOnly = isEmpty && !!nextPageCursor;
  useEffect(() => {
    // Without a list nothing can be scrolled, which would bring the tab bar back.
    if (isEmpty) resetPageScroll();
  }, [isEmpty, resetPageScroll]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the last card of the pages so far has gone
  useEffect(() => {
    if (hasMoreOnly) loadMore();
  }, [hasMoreOnly]);

  const thank = (next: Thanks) => {
    Keyboard.dismiss();
    setThanks(next);
  };
  const remove = (cartId: string) =>
    writeData(CartList(LIST), (held = { carts: [], nextPageCursor: '' }) => ({
      ...held,
      carts: held.carts.filter(cart => cart.cartId !== cartId),
    }));
  const endBulkFeedback = () => {
    Keyboard.dismiss();
    setIsAskingWhy(false);
  };

  const ground = { backgroundColor: value['color-background-secondary'] };
  const snackbar = thanks && (
    <FeedbackSnackbar
      storeName={isEmpty ? undefined : thanks.storeName}
      onClose={() => setThanks(undefined)}
    />
  );

  if (isAskingWhy)
    return (
      <KeyboardAwareView style={[styles.page, ground]}>
        <GenericFeedbackCard
          isBulk
          canEnableFeedbackCta
          onPressClose={endBulkFeedback}
          onPressCta={() => {
            endBulkFeedback();
            thank({});
          }}
        />
      </KeyboardAwareView>
    );
  if (hasMoreOnly)
    return failure ? <ErrorView error={failure} onRetry={loadMore} /> : <AbandonedCartsLoader />;
  if (isEmpty)
    return (
      <>
        <NoCarts />
        {snackbar}
      </>
    );

  return (
    <KeyboardAwareView style={ground}>
      <FlatList
        ref={list}
        data={carts}
        keyExtractor={({ cartId }) => cartId}
        renderItem={({ item, index }) => (
          <AbandonedCartCard
            frontContent={item}
            cartOrderSequence={index}
            onClearCartCb={remove}
            onSubmitFeedback={storeName => thank({ storeName })}
            onScrollToIndex={() => list.current?.scrollToIndex({ index, animated: true })}
          />
        )}
        ListFooterComponent={
          <ListFooter
            isFetching={isLoadingMore}
            showClearAllCartsCta={carts.length > 1}
            onBulkDelete={clearAll}
          />
        }
        ListFooterComponentStyle={styles.footer}
        onEndReached={loadMore}
        onEndReachedThreshold={1}
        // A card may be higher than the window; on the second try the list knows its place.
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          list.current?.scrollToOffset({ offset: index * averageItemLength })
        }
        onScroll={onScroll}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        removeClippedSubviews={false}
        contentContainerStyle={[styles.list, { paddingBottom: Math.max(bottom, 24) }]}
      />
      {snackbar}
    </KeyboardAwareView>
  );
}

/** Clears every cart, on the server and on the phone, without an undo. */
function useClearAll(onCleared: () => void) {
  const [showToast] = useToast();
  return async () => {
    try {
      await clearAllCarts();
    } catch (error) {
      Logger.recordError(error);
      return showToast(CART_API_ERRORS.BULK_DELETE_CARTS);
    }
    onCleared();
    writeData(CartList(LIST), { carts: [], nextPageCursor: '' });
  };
}

function NoCarts() {
  const { value } = useTheme();
  const own = useNavigation<RootNavigation>();
  const navigation = useDorivNavigation() ?? own;
  const [isFirstTime] = useShowCounter('abandoned-carts-listing-empty-screen');
  return (
    <ScrollView style={{ backgroundColor: value['color-background-secondary'] }}>
      <EmptyContent
        imageId="doriv/empty_consumer_orders"
        title={isFirstTime ? COPIES.FIRST_TIME_EMPTY_CART_TITLE : COPIES.EMPTY_CART_TITLE}
        description={isFirstTime ? COPIES.FIRST_TIME_EMPTY_CART_DESCRIPTION : COPIES.EMPTY_CART_DESCRIPTION}
        ctaText={COPIES.EMPTY_CART_CTA_TEXT}
        onPressCta={() => navigation.navigate('DorivHome', { screen: 'Explore' })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingHorizontal: 16 },
  list: { flexGrow: 1, paddingTop: 20, paddingHorizontal: 16 },
  footer: { flexGrow: 1, justifyContent: 'center' },
});
