import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useFollowUnfollowStore } from '@storefront/features/store/useFollowUnfollowStore';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { memo, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { COPIES } from './copies';

type Props = {
  storeId: string;
  isStoreFollowed?: boolean;
  /** Called with whether the store is followed, at first and after each change. */
  updateFollowersText?: (isFollowing: boolean) => void;
  onPressFollow?: () => void;
};

/** The small heart of a card; hidden for guests. */
export const FollowHeart = memo(function FollowHeart({
  storeId,
  isStoreFollowed,
  updateFollowersText,
  onPressFollow,
}: Props) {
  const { value } = useTheme();
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore({
    id: storeId,
    isFollowStatusRequired: false,
    isStoreFollowed,
  });

  const tell = useEffectEvent(() => updateFollowersText?.(following));
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells of each change
  useEffect(() => {
    if (!loading) tell();
  }, [loading, following]);

  if (!canFollow) return null;
  const press = () => {
    onPressFollow?.();
    trigger();
  };
  return (
    <Pressable
      role="switch"
      aria-checked={following}
      accessibilityLabel={COPIES.FOLLOW}
      disabled={loading}
      hitSlop={10}
      onPress={press}
      style={[styles.button, !loading && !following && { backgroundColor: value.text_Button_Disabled }]}
    >
      {loading ? (
        <ThreeDotsLoader color="negative" />
      ) : (
        <SvgIcon
          icon="HeartFilled"
          width={following ? 16 : 14}
          height={following ? 16 : 14}
          color={following ? 'negative' : 'color-basic-0'}
        />
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
