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
  /** Of the header, which the rows slide away under. */
  layout: { height: number };
  scrollToIndex: (y: number) => void;
  onSearchWidgetPress: () => void;
};

/** Draws again only for a change of its own, not for every row that joins the list. */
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

/** Other widgets bring their own. */
const SPACE_ABOVE: Record<string, { marginTop: number } | undefined> = {
  STORE_WIDGET: styles.apart,
  LARGE_STORE_WIDGET: styles.apart,
};
