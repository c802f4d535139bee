import type { ConversationHeaderProps } from '@chat/views/ChatRenderContext';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StoreDetail, type StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { useStoreParams } from '@storefront/features/store/data/useStoreParams';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useData } from '@storefront/shell/dataCache/useData';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { compactTitle } from '@storefront/ui-kit/format/compactTitle';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HEADER_COPIES } from '../../copies';
import { checkIsBlockedByCustomer } from '../../logic/blocking';
import { CallButton } from './CallButton';
import { Menu } from './Menu';
import { SellerStatusIndicator } from './SellerStatusIndicator';

type Props = Omit<ConversationHeaderProps, 'navigation'>;

/** The shopper's counterpart: the open store, otherwise the store of the conversation. */
export function ChatHeader(props: Props) {
  const store = useStoreInfo(false);
  const slug = props.conversation?.meta?.storeSlug;
  if (store || !slug) return <StoreHeader {...props} store={store} />;
  return (
    // If the store's details fail to load, the conversation stays usable.
    <ResetErrorBoundary renderFailure={() => <StoreHeader {...props} store={null} name={props.title} />}>
      <AsyncComponent fallback={Fallback}>
        <FetchedHeader {...props} slug={slug} />
      </AsyncComponent>
    </ResetErrorBoundary>
  );
}

const FetchedHeader = ({ slug, ...props }: Props & { slug: string }) => (
  <StoreHeader {...props} store={useData(StoreDetail({ slug, params: useStoreParams() }))} />
);

const Fallback = () => <Shimmer width={175} height={50} style={styles.waiting} />;

const LOGO = 40;
/** The width of the header's back arrow and margins. */
const BESIDE = 32;

type StoreHeaderProps = Props & { store: StoreRecord | null; name?: string };

function StoreHeader({ conversation, title, active, typing, lastSeenAt, store, name }: StoreHeaderProps) {
  const { width } = useWindowDimensions();
  const openStore = useShopNavigation();
  const isSignedIn = useSignedIn();
  const inView = useStoreInfo(false);
  const isStarSeller = useStarSeller(inView ? inView.badges : conversation?.meta?.storeBadges);
  const logo = store && getStoreBrandImageUrl(store, { width: LOGO, height: LOGO }, true);
  const { mobile, showBusinessNumber } = store?.settings ?? {};

  return (
    <View style={[styles.row, { width: width - LOGO - BESIDE }]}>
      <Pressable
        accessibilityRole="button"
        disabled={conversation?.deleted}
        onPress={() => openStore(store?.slug)}
        style={styles.store}
      >
        {logo && <ShopLogo url={logo} size={LOGO} borderRadius={12} isImageKitEnabled />}
        <View style={styles.texts}>
          <View style={styles.name}>
            <HeaderText category="b1" weight="bold" numberOfLines={1} style={styles.title}>
              {compactTitle(store?.name || name || HEADER_COPIES.SHOP_DEFAULT_NAME)}
            </HeaderText>
            {isStarSeller && <StarSellerBadge iconSize={10} />}
          </View>
          {typing ? (
            <HeaderText category="b3" color="medium">
              {HEADER_COPIES.TYPING}
            </HeaderText>
          ) : (
            <SellerStatusIndicator
              sellerStatus={conversation?.deleted ? 'closed' : active ? 'online' : 'offline'}
              lastSeenAt={lastSeenAt}
            />
          )}
        </View>
      </Pressable>
      <CallButton mobile={showBusinessNumber ? mobile : undefined} />
      {conversation?.chatBlockFeatureEnabled && isSignedIn && (
        <Menu
          conversationId={conversation.id}
          isBlocked={checkIsBlockedByCustomer(conversation.blockedInfo)}
          personName={title || HEADER_COPIES.SHOP_DEFAULT_NAME}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
});
