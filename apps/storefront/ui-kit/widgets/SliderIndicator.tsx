import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getIndicatorDotCount, isCurrentIndexActive } from './sliderDots';

type Props = {
  count: number;
  currentSlideIndex: number;
  indicatorSize?: number;
  style?: StyleProp<ViewStyle>;
};

export const DEFAULT_VALUES = {
  ACTIVE_INDICATOR_HEIGHT_INCREASE: 14,
  ACTIVE_INDICATOR_WIDTH_INCREASE: 28,
};

const DOTS = [0, 1, 2];

/** Dots for the first, the inner and the last slides; the current one shows its slide's number. */
export function SliderIndicator({ count, currentSlideIndex, indicatorSize = 8, style }: Props) {
  const { value } = useTheme();
  if (count < 2) return null;

  const indicatorDotCount = getIndicatorDotCount(count);
  const shape = { borderRadius: indicatorSize * 2, marginHorizontal: indicatorSize / 2 };
  const dot = { width: indicatorSize, height: indicatorSize, backgroundColor: value['color-basic-30'] };
  const pill = {
    minWidth: indicatorSize + DEFAULT_VALUES.ACTIVE_INDICATOR_WIDTH_INCREASE,
    height: indicatorSize + DEFAULT_VALUES.ACTIVE_INDICATOR_HEIGHT_INCREASE,
    paddingHorizontal: 4,
    backgroundColor: value['color-basic-0'],
  };

  return (
    <View style={[styles.centred, styles.row, style]}>
      {DOTS.slice(0, indicatorDotCount).map(index =>
        isCurrentIndexActive({ index, currentSlideIndex, count, indicatorDotCount }) ? (
          <View key={index} style={[styles.centred, shape, pill]}>
            <Text
              category="b3"
              weight="bold"
              color="color-basic-100"
            >{`${currentSlideIndex + 1}/${count}`}</Text>
          </View>
        ) : (
          <View key={index} style={[shape, dot]} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
});
