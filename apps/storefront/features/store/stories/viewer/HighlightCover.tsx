import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { FONT_REGULAR } from '@storefront/design/text/FontFamily';
import { Text } from '@storefront/design/text/Text';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';

type Props = { name: string; isFading: boolean; onGone: () => void };

const FADE_MS = 500;

/** Shows the title of the stories, then fades out. Until then it blocks all touches below. */
export function HighlightCover({ name, isFading, onGone }: Props) {
  const cover = useAnimatedValue(1);
  const title = useAnimatedValue(0);
  const gone = useEffectEvent(onGone);

  useEffect(() => {
    if (!isFading) return;
    const fade = (value: Animated.Value, toValue: number, delay: number) =>
      Animated.timing(value, { toValue, delay, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER });
    const run = Animated.parallel([fade(title, 1, 500), fade(cover, 0, 1500)]);
    run.start(({ finished }) => finished && gone());
    return () => run.stop();
  }, [isFading, cover, title]);

  return (
    <Animated.View style={[styles.cover, { opacity: cover }]}>
      <Animated.View style={{ opacity: title }}>
        <Text category="h3" weight="regular" color="color-basic-0" style={styles.name}>
          {name}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: '#02060CBF',
  },
  name: { fontFamily: FONT_REGULAR, textAlign: 'center' },
});
