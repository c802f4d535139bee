import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { Surface } from '@storefront/design/layout/Surface';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect, useMemo } from 'react';
import { Animated, Image, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Notification } from './NotificationContext';

type Props = Omit<Notification, 'timeout' | 'onPress'> & {
  leaving: boolean;
  onPress: () => void;
  onSwipeAway: () => void;
  onGone: () => void;
};

const SLIDE_TIME = 100;
const SWIPE_AWAY = -30;
const ABOVE_SCREEN = -140;

export function NotificationCard({
  title,
  description,
  avatar,
  leaving,
  onPress,
  onSwipeAway,
  onGone,
}: Props) {
  const { top } = useSafeAreaInsets();
  const offset = useAnimatedValue(ABOVE_SCREEN - top);

  useEffect(() => {
    Animated.timing(offset, {
      toValue: leaving ? ABOVE_SCREEN - top : 0,
      duration: SLIDE_TIME,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => finished && leaving && onGone());
  }, [offset, leaving, top, onGone]);

  // The card follows the finger upward, so that the swipe feels like pushing it away.
  const swipe = useMemo(() => {
    const settle = () =>
      Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy < -4 && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.min(dy, 0)),
      onPanResponderRelease: (_, { dy }) => (dy < SWIPE_AWAY ? onSwipeAway() : settle()),
      onPanResponderTerminate: settle,
    });
  }, [offset, onSwipeAway]);

  return (
    <Surface
      {...swipe.panHandlers}
      elevation={8}
      testID="notification"
      accessibilityLiveRegion="polite"
      style={[styles.card, { top: top + 8, transform: [{ translateY: offset }] }]}
    >
      <Pressable role="button" onPress={onPress} style={styles.content}>
        <Avatar address={avatar} name={title} />
        <View style={styles.texts}>
          <Text category="b2" weight="bold" color="highest" numberOfLines={1}>
            {title}
          </Text>
          {!!description && (
            <Text category="b3" color="medium" numberOfLines={2} style={styles.description}>
              {description}
            </Text>
          )}
        </View>
      </Pressable>
    </Surface>
  );
}

/** The picture over the name's first letter, which shows when there is no picture or it fails to load. */
function Avatar({ address, name }: { address?: string; name: string }) {
  const { value: theme } = useTheme();
  return (
    <View style={[styles.avatar, { backgroundColor: theme['color-primary-50'] }]}>
      <Text category="s2" weight="bold" color="primary">
        {[...name.trim()][0]?.toUpperCase()}
      </Text>
      {!!address && <Image source={{ uri: address }} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Beside a header's back button, which stays reachable.
  card: { position: 'absolute', left: 64, right: 12, borderRadius: 16 },
  content: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  texts: { flex: 1, marginLeft: 12 },
  description: { marginTop: 2 },
});
