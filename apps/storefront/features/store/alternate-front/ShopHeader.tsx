import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { ReadMoreText } from '@storefront/ui-kit/widgets/ReadMoreText';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { StyleSheet, View } from 'react-native';
import { DESCRIPTION_MAX_LENGTH } from '../constants';
import { SF_COPIES } from '../copies';
import { useFollowersCountState } from '../data/FollowersCountContext';
import { useStoreInfo } from '../data/StoreContext';
import { StarSellerInfo } from '../StarSellerInfo';
import { useStarSellerInfo } from '../useStarSellerInfo';

const TOGGLE = { weight: 'bold', color: 'color-primary' } as const;

/** The store's name and number of followers. */
export function ShopHeader() {
  const { storeId, name, enabled, categories, followersCount, badges, settings } = useStoreInfo();
  const counted = useFollowersCountState()[storeId]?.followersCount;
  const isStarSeller = useStarSeller(badges);
  const star = useStarSellerInfo(storeId);
  const isOpen = enabled !== false;

  return (
    <View style={styles.header}>
      <View>
        <Text category="h3" weight="bold" accessibilityRole="header">
          {name}
        </Text>
        {isOpen && categories?.length ? <Text numberOfLines={1}>{categories.join(', ')}</Text> : null}
      </View>
      {isOpen && (
        <View style={styles.row}>
          <SvgIcon icon="HeartFilled" width={18} height={18} color="color-primary-400" />
          <Text weight="bold" numberOfLines={1} style={styles.love}>
            {`${getNumberInShorthandFormat(counted ?? followersCount ?? 0)} ${SF_COPIES.LOVE_THIS}`}
          </Text>
          {isStarSeller && (
            <>
              <Text>•</Text>
              <StarSellerBadge
                showPrimaryText
                showSecondaryText
                iconSize={16}
                onMount={star.onStarSellerBadgeMount}
                onPress={star.onStarSellerBadgePress}
              />
              <StarSellerInfo
                showDialog={star.showStarSellerInfo}
                closeDialog={star.onCloseStarSellerInfo}
                storeId={storeId}
              />
            </>
          )}
        </View>
      )}
      {settings.storeBio ? (
        <ReadMoreText
          text={settings.storeBio}
          maxLengthCount={DESCRIPTION_MAX_LENGTH}
          expandedTextProps={TOGGLE}
          collapsedTextProps={TOGGLE}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  love: { flexShrink: 1 },
});
