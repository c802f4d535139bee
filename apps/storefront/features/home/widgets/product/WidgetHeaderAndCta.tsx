import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { FollowUnfollowCTA } from '@storefront/features/store/FollowUnfollowCTA';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPart } from './CardPart';
import { StoreName } from './StoreName';

export const TEST_IDS = {
  CONATINER: 'details-container',
  LOGO: 'store-logo',
  FOLLOWERS_TEXT: 'followers-text',
};

const CONSTANT_STRINGS = { LOVE_THIS: 'Love this' };

type Props = {
  storeId: string;
  storeName: string;
  storeLogo?: string;
  storeFollowersCount?: number;
  isStarSeller: boolean;
  logoSize?: number;
  logoBorderRadius?: number;
  isStoreFollowed?: boolean;
  navigateToStore: () => void;
  onPressFollow: () => void;
  onStoreImpression: (isInView: boolean) => void;
};

function followersText(count: string, isFollowing: boolean) {
  if (!isFollowing) return `${count} ${CONSTANT_STRINGS.LOVE_THIS}`;
  return count === '0' ? 'You love this' : `You and ${count} others love this`;
}

/** The store of a large card's product, and the button that follows it. */
export function WidgetHeaderAndCta({
  storeId,
  storeName,
  storeLogo,
  storeFollowersCount,
  isStarSeller,
  logoSize = 40,
  logoBorderRadius = 8,
  isStoreFollowed = false,
  navigateToStore,
  onPressFollow,
  onStoreImpression,
}: Props) {
  const { value } = useTheme();
  const [isFollowing, setIsFollowing] = useState(isStoreFollowed);
  const size = { width: logoSize, height: logoSize };

  return (
    <InView onChange={onStoreImpression} style={styles.header}>
      <CardPart testID={TEST_IDS.CONATINER} onPress={navigateToStore} style={styles.store}>
        <ShopLogo
          url={storeLogo && getStoreBrandImageUrl(storeLogo, size, true)}
          size={logoSize}
          borderRadius={logoBorderRadius}
          style={{ borderColor: value['color-basic-5'] }}
          testID={TEST_IDS.LOGO}
        />
        <View style={styles.texts}>
          <StoreName name={storeName} isStarSeller={isStarSeller} />
          <View style={styles.followers}>
            <SvgIcon icon="HeartFilled" width={12} height={12} color="color-positive-500" />
            <Text
              category="b3"
              color="color-basic-45"
              numberOfLines={1}
              testID={TEST_IDS.FOLLOWERS_TEXT}
              style={styles.followersText}
            >
              {followersText(getNumberInShorthandFormat(storeFollowersCount), isFollowing)}
            </Text>
          </View>
        </View>
      </CardPart>
      {Boolean(storeId) && (
        <FollowUnfollowCTA
          storeId={storeId}
          logoSize={logoSize}
          isStoreFollowed={isStoreFollowed}
          updateFollowersText={setIsFollowing}
          onPressFollow={onPressFollow}
        />
      )}
    </InView>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 12 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  followers: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  followersText: { flexShrink: 1 },
});
