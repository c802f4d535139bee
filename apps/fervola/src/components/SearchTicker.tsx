import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const ROW = 50;
const STANDS = 3500;
const SLIDES = 300;

type Props = { placeHolderColor?: string; isStill?: boolean };

/** "Search for", then what there is to search for, one after the other. */
export function SearchTicker({ placeHolderColor = 'text_Med_Emphasis', isStill = false }: Props) {
  const { search_for, ticker_array } = useUpdatedLocalization('HOME.Search');
  const [words] = useState(ticker_array);
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!words.length || isStill) return;
    const slide = (toValue: number, duration: number, delay = 0) =>
      Animated.timing(offset, {
        toValue,
        duration,
        delay,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
        // Lists wait for running interactions before they draw what lies ahead, and this animation never
        // ends.
        isInteraction: false,
      });
    const steps = words.map((_, index) => slide(-ROW * (index + 1), SLIDES, STANDS));
    // A browser begins the second round of a loop where the first one ended, unless the loop resets it.
    const ticker = Animated.loop(Animated.sequence([slide(0, 0), ...steps]));
    ticker.start();
    return () => ticker.stop();
  }, [offset, words, isStill]);

  return (
    <View style={styles.row}>
      <Text variant="body_B1_Reg" color={placeHolderColor}>
        {search_for}
      </Text>
      <View style={styles.window}>
        <Animated.View style={{ transform: [{ translateY: offset }] }}>
          {words.map(word => (
            <View key={word} style={styles.word}>
              <Text variant="body_B1_Reg" color={placeHolderColor}>
                {word}
              </Text>
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  window: { height: ROW, marginLeft: 4, overflow: 'hidden' },
  word: { height: ROW, justifyContent: 'center' },
});
