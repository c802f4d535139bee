import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { getActiveDotLength } from '@fervola/shell/utilities/getActiveDotLength';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getSliderDotStyle } from './pagerDots';

type Props = {
  dataLength?: number;
  currentIndex: number;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  widgetType?: string | null;
};

/** A carousel's position as a few small dots. */
export function DotSlider({ dataLength, currentIndex, style, testId = 'dotSlider', widgetType }: Props) {
  const isTopical = widgetType === STRING_LABELS.TOPICAL_BANNER;
  const length = dataLength ? getActiveDotLength(dataLength, isTopical) : 0;
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, dot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
          key={dot}
          testID={testId}
          style={[getSliderDotStyle(currentIndex, dataLength, dot, length, isTopical), styles.dot]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, dot: { borderRadius: 4 } });
