import { Text } from '@fervola/design/text/Text';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import {
  Children,
  createContext,
  isValidElement,
  type ReactNode,
  useContext,
  useEffect,
  useState,
} from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

type Props = {
  /** Its font size also sets the size of the columns. */
  textStyle: TextStyle;
  /** Milliseconds of one turn. */
  duration?: number;
  /** A `Currency`, and the amount as a text. */
  children: ReactNode;
};
type CurrencyProps = { rotateItems: readonly string[] };
type Look = { style: StyleProp<TextStyle>; height: number; duration: number };

const SIGNS = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9', ',', '.'];
const LookContext = createContext<Look>({ style: undefined, height: 0, duration: 0 });

const wordsOf = (child: ReactNode) =>
  isValidElement<CurrencyProps>(child) ? child.props.rotateItems.at(-1) : child;

/** An amount whose digits turn like those of a meter when it changes. */
export function Ticker({ textStyle, duration = 250, children }: Props) {
  const height = Math.round((textStyle.fontSize ?? 14) * 1.2);
  const style = [{ lineHeight: height, letterSpacing: 0 }, textStyle];
  const parts = Children.toArray(children);
  return (
    <LookContext value={{ style, height, duration }}>
      <View
        accessible
        accessibilityRole="text"
        accessibilityLabel={parts.map(wordsOf).join('')}
        style={styles.row}
      >
        {parts.map(part => (typeof part === 'string' ? [...part].map(drawSign) : part))}
      </View>
    </LookContext>
  );
}

/** The sign before the amount. Several signs turn into one another until the last one stands. */
export function Currency({ rotateItems }: CurrencyProps) {
  const [place, setPlace] = useState(0);
  useEffect(() => setPlace(rotateItems.length - 1), [rotateItems]);
  return <Column signs={rotateItems} place={place} />;
}

function drawSign(sign: string, index: number, amount: readonly string[]) {
  // Digits are counted from the end, so that the last ones stay when the amount grows longer.
  const key = amount.length - index;
  const isDigit = SIGNS.includes(sign);
  return <Column key={key} signs={isDigit ? SIGNS : [sign]} place={isDigit ? SIGNS.indexOf(sign) : 0} />;
}

function Column({ signs, place }: { signs: readonly string[]; place: number }) {
  const { style, height, duration } = useContext(LookContext);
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
      {/* An invisible sign, which gives the column the width of the one to come. */}
      <Text style={[style, styles.unseen]}>{signs[place]}</Text>
      <Animated.View style={[styles.signs, { transform: [{ translateY: offset }] }]}>
        {signs.map(sign => (
          <Text key={sign} style={style}>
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
