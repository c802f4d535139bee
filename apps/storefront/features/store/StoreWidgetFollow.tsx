import { LinearGradient } from '@platform/LinearGradient';
import { LottieView } from '@platform/LottieView';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FOLLOW_COPIES } from './copies';
import { FOLLOW_HEART } from './followHeart';
import { useFollowUnfollowStore } from './useFollowUnfollowStore';

type Props = {
  storeId: string;
  /** The value in the feed, which counts until the store's status is in the data cache. */
  isFollowing?: boolean | null;
  rootContainerStyle?: StyleProp<ViewStyle>;
  lottieStyle?: StyleProp<ViewStyle>;
};

/** The heart in the corner of a store's card; hidden for guests. */
export function StoreWidgetFollow({ storeId, isFollowing, rootContainerStyle, lottieStyle }: Props) {
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore({
    id: storeId,
    isStoreFollowed: isFollowing,
  });
  // The heart is animated after a press only; a card that comes into sight shows its state at once.
  const [duration, setDuration] = useState(1);
  if (!canFollow) return null;

  const press = () => {
    if (loading) return;
    setDuration(800);
    trigger();
  };
  return (
    <LinearGradient
      colors={['rgba(27, 30, 36, 0)', 'rgba(27, 30, 36, 1)']}
      locations={[0.6, 1]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={[styles.corner, rootContainerStyle]}
    >
      <Pressable
        role="switch"
        aria-checked={following}
        aria-label={FOLLOW_COPIES.LABEL}
        hitSlop={{ left: 20, bottom: 20 }}
        onPress={press}
        style={styles.heart}
      >
        <LottieView
          key={String(following)}
          source={following ? FOLLOW_HEART.mark : FOLLOW_HEART.unmark}
          autoPlay
          loop={false}
          duration={duration}
          style={[styles.animation, lottieStyle]}
        />
      </Pressable>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: 75,
    height: 75,
    alignItems: 'flex-end',
    borderTopRightRadius: 16,
    borderBottomLeftRadius: 80,
  },
  heart: { width: 40, height: 40 },
  animation: { height: 40 },
});
