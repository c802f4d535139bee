import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useChatStoreUnreadCount } from '@storefront/features/chat/data/useChatStoreUnreadCount';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation, StoreTabs } from '@storefront/navigation/routes';
import { useStoreBack } from '@storefront/navigation/store/StoreBackContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { countItemNudges, getUnchangedItems } from '../data/cartLines';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';
import { CartSummary } from './CartSummary';
import { KebabMenu } from './KebabMenu';

type Navigation = BottomTabNavigationProp<StoreTabs, 'Cart'>;

/** Keeps the header's texts up to date with the cart. */
export function useCartHeader(navigation: Navigation) {
  const { storeId } = useStoreInfo();
  const isMobileWeb = useIsMobileWeb();
  const goBackInStore = useStoreBack();

  useLayoutEffect(() => {
    const goBack = () => {
      if (isMobileWeb) navigation.reset({ index: 0, routes: [{ name: 'Shop' }] });
      else goBackInStore();
    };
    navigation.setOptions({
      headerTitleAlign: 'left',
      headerLeftContainerStyle: { flexGrow: 0 },
      headerLeft: () => <HeaderLeft onPress={goBack} />,
      headerTitle: () => <HeaderTitle storeId={storeId} />,
      headerRight: () => <HeaderRight storeId={storeId} />,
    });
  }, [navigation, storeId, isMobileWeb, goBackInStore]);
}

const HeaderLeft = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Back"
    hitSlop={16}
    onPress={onPress}
    style={styles.back}
  >
    <SvgIcon icon="ArrowLeft" width={20} height={20} />
  </Pressable>
);

function HeaderTitle({ storeId }: { storeId: string }) {
  const cart = useCartViewData(storeId);
  return (
    <View style={styles.title}>
      <HeaderText category="b1" weight="bold" numberOfLines={1}>
        Your cart
      </HeaderText>
      <CartSummary
        itemCount={countItemNudges(getUnchangedItems(cart?.cartItems ?? []))}
        totalAmount={cart?.bill?.billTotal ?? 0}
      />
    </View>
  );
}

function HeaderRight({ storeId }: { storeId: string }) {
  const navigation = useNavigation<StorefrontNavigation>();
  const cart = useCartViewData(storeId);
  const signedIn = useSignedIn();
  const unread = useChatStoreUnreadCount(storeId);
  if (!cart?.cartItemsCount) return null;

  const openChat = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.CHAT, label: signedIn ? cart.id : '' });
    navigation.navigate('ChatConversation', { storeId });
  };
  return (
    <View style={styles.right}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Chat"
        hitSlop={10}
        onPress={openChat}
        style={styles.chat}
      >
        <SvgIcon icon="Chat" width={16} height={16} />
        <Badge count={unread} size={18} />
      </Pressable>
      <KebabMenu storeId={storeId} />
    </View>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: 16 },
  title: { marginLeft: 12 },
  right: { flexDirection: 'row', alignItems: 'center', marginRight: 8 },
  chat: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
});
