import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { FollowedStore } from '@storefront/features/store/data/FollowedStores';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import type { RootNavigation } from '@storefront/navigation/DorivContext';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FOLLOWED_STORES_COPIES } from '../../copies';
import { UnfollowStoreDialog } from './UnfollowStoreDialog';

type Props = { data: FollowedStore; index: number; isDividerPresent?: boolean };

const LOGO = { width: 48, height: 48 };
const NO_LOGO = 'doriv/store_following_placeholder';

export const FollowedStoreRow = memo(function FollowedStoreRow({
  data: { storeId, storeName, slug, categories, badges, brandImageId },
  index,
  isDividerPresent = true,
}: Props) {
  const { value } = useTheme();
  const own = useNavigation<RootNavigation>();
  const navigation = useDorivNavigation() ?? own;
  const isStarSeller = useStarSeller(badges);
  const [isAsking, setIsAsking] = useState(false);

  const event = { category: slug, value: index };
  const openStore = () => {
    // The second of two quick taps would open the store twice.
    if (!navigation.isFocused()) return;
    Analytics.clickEvent(event);
    navigation.push('RaviRurev', { slug });
  };

  return (
    <InView
      onChange={isInView => isInView && Analytics.impressionEvent(event)}
      style={[
        styles.card,
        index === 0 && styles.first,
        !isDividerPresent && styles.last,
        { backgroundColor: value['color-background-primary'] },
      ]}
    >
      <View style={styles.row}>
        <TouchableComponent onPress={openStore} style={styles.store}>
          <CdnImage
            {...LOGO}
            id={(brandImageId && getStoreBrandImageUrl(brandImageId, LOGO, true)) || NO_LOGO}
            style={styles.logo}
          />
          <View style={styles.texts}>
            <View style={styles.title}>
              <Text weight="bold" numberOfLines={1} style={styles.name}>
                {storeName}
              </Text>
              {isStarSeller && <StarSellerBadge />}
            </View>
            <Text category="b3" color="color-basic-60" numberOfLines={1}>
              {categories?.join(', ')}
            </Text>
          </View>
        </TouchableComponent>
        <Button
          color="secondary"
          disableElevation
          accessibilityLabel={`${FOLLOWED_STORES_COPIES.UNFOLLOW} ${storeName}`}
          onPress={() => setIsAsking(true)}
          style={styles.heart}
        >
          <SvgIcon icon="HeartFilled" width={16} height={16} color="color-primary-400" />
        </Button>
      </View>
      {isDividerPresent && <Divider />}
      <UnfollowStoreDialog
        showModal={isAsking}
        closeModal={() => setIsAsking(false)}
        storeId={storeId}
        storeName={storeName}
      />
    </InView>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingRight: 8 },
  logo: { borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  heart: { width: 40, paddingHorizontal: 0 },
});
