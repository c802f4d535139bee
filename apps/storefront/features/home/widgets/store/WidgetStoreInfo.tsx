import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemSeparator } from './ItemSeparator';
import { StoreDeliveryInfo } from './StoreDeliveryInfo';
import type { StoreSummary } from './storeSummary';

type Props = { storeInfo: StoreSummary; showDeliveryInfo?: boolean };

const FEW_FOLLOWERS = 5;

/** A store's main details for a shopper. */
export const WidgetStoreInfo = memo(function WidgetStoreInfo({ storeInfo, showDeliveryInfo = true }: Props) {
  const { name, enabled, bio, interDeliveryConfigType, address } = storeInfo;
  return (
    <View style={styles.column}>
      <Text category="h5" weight="bold" color="highest" numberOfLines={1}>
        {name}
      </Text>
      {enabled === false ? (
        <Text category="b2" color="color-critical" style={styles.closed}>
          Permanently closed
        </Text>
      ) : (
        <OpenStoreFacts store={storeInfo} />
      )}
      {bio?.trim() ? (
        <Text category="b3" color="high" numberOfLines={2} style={styles.line}>
          {bio}
        </Text>
      ) : null}
      {showDeliveryInfo && enabled && (
        <StoreDeliveryInfo
          interDeliveryConfigEnabled={Boolean(interDeliveryConfigType)}
          city={address?.city}
        />
      )}
    </View>
  );
});

function OpenStoreFacts({ store: { categories, followerCount = 0, badges } }: { store: StoreSummary }) {
  const isStarSeller = useStarSeller(badges);
  const isLoved = followerCount > FEW_FOLLOWERS;
  return (
    <>
      {categories?.length ? (
        <Text category="b3" color="color-basic-45" numberOfLines={1}>
          {categories.join(', ')}
        </Text>
      ) : null}
      {(isLoved || isStarSeller) && (
        <View style={[styles.row, styles.line]}>
          {isLoved && (
            <>
              <SvgIcon icon="HeartFilled" width={12} height={12} color="color-positive-500" />
              <Text category="b3" color="medium" numberOfLines={1} style={styles.followers}>
                {`${getNumberInShorthandFormat(followerCount)} Love this`}
              </Text>
            </>
          )}
          {isLoved && isStarSeller && <ItemSeparator style={styles.separator} />}
          {isStarSeller && (
            <StarSellerBadge
              showPrimaryText
              iconSize={14}
              primaryTextProps={STAR_SELLER_TEXT}
              rootContainerStyle={styles.badge}
            />
          )}
        </View>
      )}
    </>
  );
}

const STAR_SELLER_TEXT = { color: 'color-positive-500', weight: 'bold' } as const;

const styles = StyleSheet.create({
  column: { justifyContent: 'center' },
  closed: { marginTop: 12 },
  line: { marginTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  followers: { flexShrink: 1, marginLeft: 4 },
  separator: { marginLeft: 8 },
  badge: { paddingLeft: 8 },
});
