import { useIsInFront } from '@platform/useIsInFront';
import { StackActions, useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Container } from '@storefront/design/layout/Container';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { IOSectionList } from '@storefront/ui-kit/viewport/IOScrollView';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderLeft } from './components/HeaderLeft';
import { ListEmptyComponent } from './components/ListEmptyComponent';
import { ListHeaderComponent } from './components/ListHeaderComponent';
import { LoadingPlaceholder } from './components/LoadingPlaceholder';
import { OrderCard } from './components/OrderCard';
import { SectionTitle } from './components/SectionTitle';
import { getOrderSections } from './logic/getOrderSections';
import { useOrderPages } from './logic/useOrderPages';

/** The shopper's account with the orders, those of the open store or all. */
export const MyAccountScreen = () => (
  <>
    <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
    <AsyncComponent fallback={LoadingPlaceholder}>
      <SignedInOrderList />
    </AsyncComponent>
  </>
);

/** Leads a guest away, whom a link can bring here, or the end of the session. */
function SignedInOrderList() {
  const signedIn = useSignedIn();
  const navigation = useNavigation<StorefrontNavigation>();
  const isInStore = useStoreInfo(false) !== null;
  const isInFront = useIsInFront();

  useEffect(() => {
    // From beneath, "back" would close the page above.
    if (signedIn || !isInFront) return;
    if (navigation.canGoBack()) navigation.goBack();
    else if (isInStore) navigation.navigate('Home', { screen: 'Shop' });
    else navigation.dispatch(StackActions.replace('DorivHome', { screen: 'Explore' }));
  }, [signedIn, isInFront, navigation, isInStore]);

  return signedIn ? <OrderListBody /> : <LoadingPlaceholder />;
}

/** The scroll offset at which the title appears. */
const TITLE_FROM = 40;
const SCROLL_EVENT_MS = 16;

function OrderListBody() {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const storeId = useStoreInfo(false)?.storeId;
  const [isScrolled, setIsScrolled] = useState(false);
  const { orders, loadMore, isLoadingMore } = useOrderPages(storeId);
  const sections = useMemo(() => getOrderSections(orders), [orders]);

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <IOSectionList
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => <SectionTitle title={section.title} />}
        renderItem={({ item, section }) => <OrderCard order={item} isActive={section.active} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={ListHeaderComponent}
        ListEmptyComponent={ListEmptyComponent}
        ListFooterComponent={isLoadingMore ? Loading : undefined}
        stickySectionHeadersEnabled={false}
        bounces={false}
        overScrollMode="never"
        onEndReached={loadMore}
        onEndReachedThreshold={1}
        scrollEventThrottle={SCROLL_EVENT_MS}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > TITLE_FROM)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + styles.loader.padding }]}
      />
      <AccountHeader isScrolled={isScrolled} />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;
const Loading = () => <ActivityIndicator style={styles.loader} />;

/**
 * Stays above the list. In a store it is hidden at the list's top, where the list's own header has the back
 * button.
 */
function AccountHeader({ isScrolled }: { isScrolled: boolean }) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const isInStore = useStoreInfo(false) !== null;
  if (useIsNavbarVisible() || (isInStore && !isScrolled)) return null;

  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.header,
        { paddingTop: top + SpacingValue['space-x-small'] },
        isScrolled && { backgroundColor: value['color-background-primary'] },
      ]}
    >
      <Container pointerEvents="box-none">
        <HeaderLeft shown={isScrolled} />
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  gap: { height: 12 },
  loader: { padding: 16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 8 },
});
