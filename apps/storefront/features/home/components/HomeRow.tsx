import { memo } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import { AnimatedWrapper } from '../widgets/AnimatedWrapper';
import { BaseWidget } from '../widgets/BaseWidget';
import type { WidgetRecord } from '../widgets/widgetRecord';

type Props = {
  widget: WidgetRecord;
  index: number;
  animatedValue: Animated.Value;
  canAnimate: boolean;
  onlyFades: boolean;
  /** The header's layout; the rows slide away below it. */
  layout: { height: number };
  scrollToIndex: (y: number) => void;
  onSearchWidgetPress: () => void;
};

/** Memoised, so that it isn't drawn again for every row that joins the list. */
export const HomeRow = memo(function HomeRow({
  widget,
  animatedValue,
  canAnimate,
  onlyFades,
  layout,
  ...services
}: Props) {
  return (
    <AnimatedWrapper
      animatedValue={animatedValue}
      canAnimate={canAnimate}
      onlyFadeInAnimation={onlyFades}
      layout={layout}
    >
      <BaseWidget
        {...services}
        widgetType={widget.type}
        widgetData={widget}
        style={SPACE_ABOVE[widget.type]}
        dividerContainerStyle={styles.divider}
      />
    </AnimatedWrapper>
  );
});

const styles = StyleSheet.create({
  divider: { marginHorizontal: 16, marginVertical: 8 },
  apart: { marginTop: 24 },
});

/** The space above these widgets; others have their own. */
const SPACE_ABOVE: Record<string, { marginTop: number } | undefined> = {
  STORE_WIDGET: styles.apart,
  LARGE_STORE_WIDGET: styles.apart,
};
