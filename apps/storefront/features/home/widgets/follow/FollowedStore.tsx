import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { PressableCard } from '../PressableCard';
import { StorePicture } from '../StorePicture';

export type FollowedStoreRecord = {
  id: string;
  slug: string;
  name?: string;
  backgroundImage?: string;
  enabled?: boolean;
  badges?: { badgeType?: string }[];
};

type Props = {
  followCardData: FollowedStoreRecord;
  onPress: (slug: string, id: string) => void;
  index: number;
  widgetId: string;
};

export const FollowedStoreCardWidth = 84;
export const FollowedStoreCardHeight = 106;

export const FollowedStore = memo(function FollowedStore({
  followCardData: store,
  onPress,
  index,
  widgetId,
}: Props) {
  const { value } = useTheme();
  const isStarSeller = useStarSeller(store.badges);
  const event = {
    category: HOME_EVENTS.FOLLOWED_STORE,
    label: store.id,
    context: widgetId,
    value: index,
  };
  const press = () => {
    Analytics.clickEvent(event);
    onPress(store.slug, store.id);
  };

  return (
    <InView onChange={isSeen => isSeen && Analytics.impressionEvent(event)} style={styles.tile}>
      <PressableCard onPress={press}>
        <View>
          <StorePicture
            store={store}
            {...SIZE}
            style={[styles.picture, { backgroundColor: value['color-basic-5'] }]}
          />
          {isStarSeller && <StarSellerBadge iconSize={8} outerGradientStyle={styles.badge} />}
        </View>
        <View style={styles.name}>
          <Text category="b3" weight="medium" numberOfLines={2} style={styles.centred}>
            {store.name}
          </Text>
        </View>
      </PressableCard>
    </InView>
  );
});

const SIZE = { width: FollowedStoreCardWidth, height: FollowedStoreCardHeight };

const styles = StyleSheet.create({
  tile: { width: FollowedStoreCardWidth },
  picture: { borderRadius: 12 },
  // Negative margins, as most names are a little longer than the picture is wide.
  name: { marginTop: 8, marginHorizontal: -6 },
  centred: { textAlign: 'center' },
  badge: { position: 'absolute', right: 6, bottom: 6 },
});
