import { Text } from '@fervola/design/text/Text';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

type Props = {
  /** Stands still before the digits. */
  prefix: string;
  amount: string;
  duration: number;
  size: number;
  style?: StyleProp<TextStyle>;
};

const SIGNS = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9', ',', '.'];

/** An amount whose digits turn like those of a meter when it changes. */
export function RollingAmount({ prefix, amount, duration, size, style }: Props) {
  const height = Math.round(size * 1.2);
  const look = [{ fontSize: size, lineHeight: height, letterSpacing: 0 }, style];
  const signs = [...amount];
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={`${prefix}${amount}`} style={styles.row}>
      <Text style={look}>{prefix}</Text>
      {signs.map((sign, index) => {
        // Counted from the end: the last digits stay when the amount grows longer.
        const key = signs.length - index;
        return SIGNS.includes(sign) ? (
          <Column key={key} place={SIGNS.indexOf(sign)} height={height} duration={duration} look={look} />
        ) : (
          <Text key={key} style={look}>
            {sign}
          </Text>
        );
      })}
    </View>
  );
}

type ColumnProps = { place: number; height: number; duration: number; look: StyleProp<TextStyle> };

function Column({ place, height, duration, look }: ColumnProps) {
  const [offset] = useState(() => new Animated.Value(-place * height));
  useEffect(() => {
    const roll = Animated.timing(offset, {
      toValue: -place * height,
      duration,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    roll.start();
    return () => roll.stop();
  }, [place, height, duration, offset]);

  return (
    <View aria-hidden style={[styles.column, { height }]}>
      {/* Gives the column the width of the sign that it will show. */}
      <Text style={[look, styles.unseen]}>{SIGNS[place]}</Text>
      <Animated.View style={[styles.signs, { transform: [{ translateY: offset }] }]}>
        {SIGNS.map(sign => (
          <Text key={sign} style={look}>
            {sign}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { overflow: 'hidden' },
  unseen: { opacity: 0 },
  signs: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
});
