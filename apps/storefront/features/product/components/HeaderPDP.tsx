import { useNavigation } from '@react-navigation/native';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { Color } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useChatStoreUnreadCount } from '@storefront/features/chat/data/useChatStoreUnreadCount';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { IconContainer } from '@storefront/features/store/IconContainer';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { TimeBasedTooltipComponent } from '@storefront/ui-kit/overlays/TimeBasedTooltipComponent';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ARD_EVENTS } from '../events';
import { useShareProduct } from './useShareProduct';

const COPIES = {
  TOOLTIP_TITLE: 'Got questions about products?',
  TOOLTIP_DESCRIPTION: 'Let’s chat, we’re happy to help',
};

type Props = {
  product: ProductRecord;
  /** The selected variant, which a question to the seller is about. */
  variantId?: string;
  isTooltipVisible: boolean;
};

/** The header over the product's photos, which scrolls away with them. */
export const HeaderPDP = (props: Props) => (
  <PageHeader>
    <HeaderLeft />
    <HeaderRight {...props} />
  </PageHeader>
);

export function PageHeader({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[styles.header, { top }]}>
      {children}
    </View>
  );
}

/** The back button; hidden when there is nowhere to go back to. */
export function HeaderLeft({ color }: { color?: Color }) {
  const navigation = useNavigation();
  if (!navigation.canGoBack()) return null;
  return <Action icon="ArrowLeft" label="Back" color={color} onPress={() => navigation.goBack()} />;
}

function HeaderRight({ product, ...chat }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  const share = useShareProduct(product);
  const { routeNames } = navigation.getState() as { routeNames: string[] };

  const search = () => {
    Analytics.clickEvent({ category: ARD_EVENTS.HEADER_SEARCH });
    navigation.navigate('StoreCatalogSearch');
  };
  const shareProduct = () => {
    Analytics.clickEvent({ category: ARD_EVENTS.HEADER_SHARE, label: product.id });
    share();
  };
  return (
    <View style={styles.right}>
      {/* The search is a screen of an open store. */}
      {routeNames.includes('StoreCatalogSearch') && (
        <Action icon="Magnifier" label="Search" onPress={search} />
      )}
      {!isNew && <ChatAction {...chat} productId={product.id} />}
      <Action icon="Share" label="Share" onPress={shareProduct} />
    </View>
  );
}

type ChatProps = Omit<Props, 'product'> & { productId: string };

function ChatAction({ productId, variantId, isTooltipVisible }: ChatProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { storeId, slug } = useStoreInfo();
  const unread = useChatStoreUnreadCount(storeId);

  const openChat = () => {
    Analytics.clickEvent({ category: ARD_EVENTS.HEADER_CHAT, label: productId });
    navigation.navigate('ProductForms', { id: productId, slug, storeId, isEnquireMode: true, variantId });
  };
  return (
    <TimeBasedTooltipComponent
      isTooltipVisible={isTooltipVisible}
      placement="BOTTOM_END"
      analytics={{
        category: ARD_EVENTS.HEADER_CHAT_POPUP,
        label: storeId,
        context: { item_id: productId },
      }}
      tooltipContentTitle={COPIES.TOOLTIP_TITLE}
      tooltipContentDescription={COPIES.TOOLTIP_DESCRIPTION}
      tooltipStyle={styles.tip}
      tooltipContentClickHandler={openChat}
      icon
    >
      <Action icon="Chat" label="Chat" onPress={openChat}>
        <Badge count={unread} />
      </Action>
    </TimeBasedTooltipComponent>
  );
}

type ActionProps = {
  icon: IconName;
  label: string;
  color?: Color;
  onPress: () => void;
  children?: ReactNode;
};

function Action({ icon, label, color = 'color-basic-0', onPress, children }: ActionProps) {
  const { value } = useTheme();
  return (
    <IconContainer
      accessibilityLabel={label}
      onPress={onPress}
      style={{ backgroundColor: value['color-basic-alpha-15'] }}
    >
      <SvgIcon icon={icon} width={20} height={20} color={color} />
      {children}
    </IconContainer>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
  },
  right: { flexDirection: 'row', marginLeft: 'auto', marginRight: 8 },
  tip: { width: 250 },
});
