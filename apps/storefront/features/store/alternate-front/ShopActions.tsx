import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { StyleSheet, View } from 'react-native';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { IconContainer } from '../IconContainer';
import { useFollowUnfollowStore } from '../useFollowUnfollowStore';
import { useShare } from '../useShare';
import { ALTERNATE_FRONT_EVENTS } from './events';

type Props = { isStoreEnabled: boolean };

const ICON_SIZE = 20;

/** Buttons to follow and share the store. Without a follow button their space stays empty. */
export function ShopActions({ isStoreEnabled }: Props) {
  const { value } = useTheme();
  const share = useShare();
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore();
  if (!canFollow || !(isStoreEnabled || following)) return <View style={styles.room} />;

  const pressHeart = () => {
    Analytics.clickEvent({ category: ALTERNATE_FRONT_EVENTS.FOLLOW });
    trigger();
  };
  const pressShare = () => {
    Analytics.clickEvent({ category: SF_ANALYTICS_EVENT_NAMES.HEADER_CTA('share-store') });
    share();
  };
  const backing = [styles.backing, { backgroundColor: value['color-basic-5'] }];
  return (
    <View style={styles.row}>
      <IconContainer
        accessibilityLabel="HeartFilled"
        role="switch"
        aria-checked={following}
        disabled={loading}
        onPress={pressHeart}
        style={backing}
      >
        {loading ? (
          <ThreeDotsLoader color="color-primary" />
        ) : (
          <SvgIcon
            icon={following ? 'HeartFilled' : 'Heart'}
            color={following ? 'color-primary-400' : 'color-basic-60'}
            width={ICON_SIZE}
            height={ICON_SIZE}
          />
        )}
      </IconContainer>
      <IconContainer accessibilityLabel="Share" onPress={pressShare} style={backing}>
        <SvgIcon icon="Share" color="color-basic-60" width={ICON_SIZE} height={ICON_SIZE} />
      </IconContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 16 },
  room: { height: 48 },
  backing: { width: 36, height: 36, borderRadius: 18 },
});
