import { Text } from '@fervola/design/text/Text';
import { getActiveDotLength } from '@fervola/shell/utilities/getActiveDotLength';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getindicatorDotStyle } from './pagerDots';

type Props = {
  dataLength?: number;
  currentIndex: number;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  indicatorConfig?: { dot_spacing?: number | null; text_color?: string | null } | null;
};

const GROWN = 1.1;
const POP = { toValue: GROWN, duration: 200, useNativeDriver: NATIVE_DRIVER };

/** A carousel's position as dots, of which the active one says "4/12". */
export const CarouselIndicator = memo(function CarouselIndicator({
  dataLength,
  currentIndex,
  style,
  testId = 'CarouselIndicator',
  indicatorConfig,
}: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const previousIndex = useRef<number>(undefined);

  useEffect(() => {
    const pop = Animated.timing(scale, POP);
    pop.start();
    previousIndex.current = currentIndex;
    return () => {
      pop.stop();
      scale.setValue(0);
    };
  }, [scale, currentIndex]);

  const length = dataLength ? getActiveDotLength(dataLength) : 0;
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, dot) => {
        const { dotStyle, showText, animate } = getindicatorDotStyle(
          currentIndex,
          dataLength,
          dot,
          previousIndex.current,
        );
        return (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
            key={dot}
            testID={testId}
            style={[
              dotStyle,
              { marginRight: indicatorConfig?.dot_spacing ?? 6 },
              { transform: [{ scale: !showText ? 1 : animate ? scale : GROWN }] },
            ]}
          >
            {showText && (
              <Text variant="tagText" color={indicatorConfig?.text_color || 'background_Primary'}>
                {`${currentIndex + 1}/${dataLength}`}
              </Text>
            )}
          </Animated.View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
