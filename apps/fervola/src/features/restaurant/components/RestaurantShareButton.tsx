import { useReactiveVar } from '@apollo/client/react';
import { ShareIcon } from '@fervola/design/icons';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { getStorageData, STORAGE_CONSTANTS, updateStorageData } from '@fervola/graphql/deviceStorage';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { isAndroid } from '@fervola/shell/platformFlags';
import { LottieView } from '@platform/LottieView';
import { useOnMount } from '@platform/useOnMount';
import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { openShareSheet } from '../openShareSheet';

type Props = {
  data: { shareImageUrl?: string | null; text?: string | null; threshold?: unknown };
  restaurantId?: string;
};

const { RDP_SHARE_COUNT } = STORAGE_CONSTANTS;

/** Whether the button shakes to be noticed, as on the first restaurants that are viewed on this phone. */
async function countNudge(threshold: unknown) {
  const stored = await getStorageData(RDP_SHARE_COUNT);
  if (!stored) await updateStorageData(RDP_SHARE_COUNT, '0');
  const count = Number(stored) || 0;
  if (threshold == null || count >= Number(threshold)) return false;
  await updateStorageData(RDP_SHARE_COUNT, String(count + 1));
  return true;
}

export const RestaurantShareButton = memo(function RestaurantShareButton({ data, restaurantId }: Props) {
  const hasHeart = useReactiveVar(proxyConfigVariable)?.isFavouriteEnabled;
  const [showsNudge, setShowsNudge] = useState<boolean>();

  useOnMount(() => {
    countNudge(data.threshold).then(setShowsNudge, error =>
      logNRCustomFervolaEvent('share_storage_fetch_error', JSON.stringify(error)),
    );
  });

  function share() {
    logClickEvent(EVENTS.SHARE_RESTAURANT_CLICK(restaurantId), { screen: LOG_SCREEN_NAME.RESTAURANT_DETAIL });
    openShareSheet({
      message: data.text ?? '',
      onShareError: message => logNRCustomFervolaEvent('share_error', JSON.stringify(message)),
    });
  }

  if (showsNudge === undefined) return null;
  return (
    <TouchableOpacity
      testID="shareButton"
      accessibilityRole="button"
      accessibilityLabel="Share"
      activeOpacity={0.5}
      hitSlop={8}
      onPress={share}
      style={[styles.button, hasHeart && styles.byHeart]}
    >
      {showsNudge && data.shareImageUrl ? (
        <LottieView
          source={{ uri: data.shareImageUrl }}
          autoPlay
          loop={false}
          resizeMode="cover"
          onAnimationFailure={() => setShowsNudge(false)}
          style={styles.nudge}
        />
      ) : (
        <ShareIcon />
      )}
    </TouchableOpacity>
  );
});

const SIZE = isAndroid ? 34 : 29;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: isAndroid ? 25 : 28,
    right: 32,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  byHeart: { right: isAndroid ? 75 : 73 },
  nudge: { width: SIZE, height: SIZE },
});
