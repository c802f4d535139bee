import { afterInteractions } from '@platform/afterInteractions';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useScreenFocus } from '../focus/useScreenFocus';

type Props = {
  texts: readonly string[];
  /** The height of a line, and the distance of each slide; the owner clips the rest. */
  height?: number;
  /** Milliseconds between two slides. */
  slideDelay?: number;
  textStyle?: StyleProp<TextStyle>;
  stopAnimation?: boolean;
};

/**
 * Shows short texts in turn, each sliding up to replace the last. When it is stopped, gets other texts, or
 * its screen is left, it shows the first text from then on.
 */
export function VerticalTextSlider({ texts, stopAnimation = false, ...rest }: Props) {
  const list = texts.join('\n');
  const [firstList] = useState(list);
  const [isStopped, setIsStopped] = useState(texts.length < 2);
  const [turn, setTurn] = useState(0);

  useScreenFocus(isFocused => !isFocused && setIsStopped(true));
  if (!isStopped && (stopAnimation || list !== firstList)) setIsStopped(true);

  if (isStopped) return <Slots first={texts[0]} second={texts[1]} {...rest} />;
  return (
    <Slots
      // A new key for each turn, so that the texts change places in the same frame in which the animation
      // restarts.
      key={turn}
      first={texts[turn % texts.length]}
      second={texts[(turn + 1) % texts.length]}
      onSlidden={() => setTurn(turn + 1)}
      {...rest}
    />
  );
}

type SlotsProps = Pick<Props, 'height' | 'slideDelay' | 'textStyle'> & {
  first?: string;
  second?: string;
  /** Without a handler nothing moves. */
  onSlidden?: () => void;
};

function Slots({ first, second, height = 1, slideDelay = 0, textStyle, onSlidden }: SlotsProps) {
  const offset = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);
  const isMoving = Boolean(onSlidden);
  const end = useEffectEvent(() => onSlidden?.());

  useEffect(() => {
    if (!isMoving) return;
    const slide = Animated.parallel([
      Animated.timing(offset, { toValue: -height, duration: 500, useNativeDriver: NATIVE_DRIVER }),
      Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver: NATIVE_DRIVER }),
    ]);
    let callOff = () => {};
    const timer = setTimeout(() => {
      callOff = afterInteractions(() => slide.start(({ finished }) => finished && end()));
    }, slideDelay);
    return () => {
      clearTimeout(timer);
      callOff();
      slide.stop();
    };
  }, [isMoving, offset, opacity, height, slideDelay]);

  const slot = (text: string | undefined) => (
    <Text category="b1" color="color-basic-45" numberOfLines={1} style={textStyle}>
      {text}
    </Text>
  );
  return (
    <Animated.View style={{ transform: [{ translateY: offset }] }}>
      <Animated.View style={[styles.slot, { height, opacity }]}>{slot(first)}</Animated.View>
      <View style={[styles.slot, { height }]}>{slot(second)}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ slot: { justifyContent: 'center' } });
