import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FOLLOW_COPIES, SF_COPIES } from './copies';
import { useFollowUnfollowStore } from './useFollowUnfollowStore';

type Props = {
  storeId: string;
  /** The height of the button, and the side of the square that replaces it for a follower. */
  logoSize: number;
  /** The value in the feed, which counts until the store's status is in the data cache. */
  isStoreFollowed?: boolean | null;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Draws the label in place of the default one. */
  renderCTA?: () => ReactElement;
  /** Called with whether the store is followed, at first and after each change. */
  updateFollowersText?: (isFollowing: boolean) => void;
  onPressFollow?: () => void;
};

/** A button to follow a store, or a heart for those who already do; hidden for guests. */
export function FollowUnfollowCTA({
  storeId,
  logoSize,
  isStoreFollowed,
  hideIcon = false,
  style,
  renderCTA,
  updateFollowersText,
  onPressFollow,
}: Props) {
  const { value } = useTheme();
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore({ id: storeId, isStoreFollowed });

  const tell = useEffectEvent((isFollowing: boolean) => updateFollowersText?.(isFollowing));
  useEffect(() => {
    if (!loading) tell(following);
  }, [loading, following]);

  if (!canFollow) return null;
  const look = following
    ? { backgroundColor: value['color-basic-0'], borderColor: value['color-primary-25'], borderWidth: 1 }
    : { backgroundColor: value['color-primary-25'] };

  return (
    <Button
      color="tertiary"
      disableElevation
      disabled={loading}
      accessibilityLabel={FOLLOW_COPIES.LABEL}
      role="switch"
      aria-checked={following}
      onPress={() => {
        onPressFollow?.();
        trigger();
      }}
      style={[
        styles.button,
        { height: logoSize, minHeight: logoSize },
        look,
        following && !loading && { width: logoSize, paddingHorizontal: 0 },
        style,
      ]}
    >
      {loading ? (
        <View style={styles.loader}>
          <ThreeDotsLoader color="color-primary" />
        </View>
      ) : following ? (
        <SvgIcon icon="HeartFilled" width={16} height={16} color="color-primary-400" />
      ) : (
        <View style={styles.label}>
          {!hideIcon && <SvgIcon icon="Heart" width={14} height={14} color="color-primary-400" />}
          {renderCTA?.() ?? (
            <Text category="b2" weight="medium" color="color-primary-400">
              {SF_COPIES.LOVE_THIS}
            </Text>
          )}
        </View>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 8, paddingHorizontal: 12, paddingVertical: 0 },
  loader: { flexDirection: 'row' },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
