import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SF_COPIES } from '../copies';
import { useFollowersCountState } from '../data/FollowersCountContext';
import { useStoreInfo } from '../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { FollowUnfollowCTA } from '../FollowUnfollowCTA';
import { StarSellerInfo } from '../StarSellerInfo';
import { useFollowUnfollowStore } from '../useFollowUnfollowStore';
import { useStarSellerInfo } from '../useStarSellerInfo';

const FOLLOW_EVENT = { category: SF_ANALYTICS_EVENT_NAMES.FOLLOW_STORE };

/** The store's name and number of followers. */
export function AboutHeader() {
  const { storeId, name, enabled, categories, followersCount, badges, settings } = useStoreInfo();
  const counted = useFollowersCountState()[storeId]?.followersCount;
  const { canFollow, following } = useFollowUnfollowStore();
  const isStarSeller = useStarSeller(badges);
  const star = useStarSellerInfo(storeId);
  const size = useScreenSize();

  const isOpen = enabled !== false;
  const isNarrow = size === ScreenSize.Small || size === ScreenSize.Normal;
  const sells = !isOpen && isNarrow ? '--' : categories?.join(', ');
  // A closed store can still be unfollowed.
  const showsFollow = canFollow && (isOpen || following);
  const report = useEffectEvent(() => showsFollow && Analytics.impressionEvent(FOLLOW_EVENT));
  useEffect(() => void report(), []);

  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <View style={styles.names}>
          <Text category={size === ScreenSize.Large ? 'h3' : 'h4'} weight="bold" accessibilityRole="header">
            {name}
          </Text>
          {sells ? (
            <Text category="b2" color="medium" numberOfLines={1} style={isOpen && styles.sells}>
              {sells}
            </Text>
          ) : null}
        </View>
        {showsFollow && (
          <FollowUnfollowCTA
            storeId={storeId}
            logoSize={36}
            onPressFollow={() => Analytics.clickEvent(FOLLOW_EVENT)}
          />
        )}
      </View>
      {isOpen && (
        <View style={styles.figures}>
          <SvgIcon icon="HeartFilled" width={16} height={16} color="color-critical-400" />
          <Text category="b2" color="medium" numberOfLines={1}>
            {`${getNumberInShorthandFormat(counted ?? followersCount)} ${SF_COPIES.LOVE_THIS}`}
          </Text>
          {isStarSeller && (
            <>
              <Text category="b2" color="medium">
                •
              </Text>
              <StarSellerBadge
                showPrimaryText
                showSecondaryText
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
      {isOpen && settings.storeBio ? (
        <Text category="b2" color="color-basic-60">
          {settings.storeBio}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  top: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 4 },
  sells: { maxWidth: '90%' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
