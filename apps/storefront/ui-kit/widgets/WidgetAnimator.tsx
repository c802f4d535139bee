import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { memo, use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useScreenFocus } from '../focus/useScreenFocus';
import { useAppStateListener } from '../hooks/useAppStateListener';
import { InView } from '../viewport/InView';
import { ViewportContext } from '../viewport/ViewportContext';
import { ChildrenClone, type StyledChild } from './ChildrenClone';
import { ViewableItemsContext } from './ViewableItemsContext';

type Props = {
  /** One element, usually a row of cards. */
  children: StyledChild;
  style?: StyleProp<ViewStyle>;
  /** The gap before each copy of the content. */
  dividerWidth?: number;
  /** Milliseconds per pixel. */
  speed?: number;
  isLTR?: boolean;
  horizontal?: boolean;
  /** The widget's id in its feed; the animation pauses while the feed reports the widget as out of sight. */
  widgetId?: string;
  animate?: boolean;
  /** By how much the second copy overlaps the first. */
  cloneOffset?: number;
};

/**
 * In ms. React Native only learns the final position of an animated view, and uses it for presses and
 * visibility. So the animation runs in short steps.
 */
const STEP_MS = 1000;

/** Scrolls its content sideways without end, and continues where it was after a pause. */
export const WidgetAnimator = memo(function WidgetAnimator({
  children,
  style,
  dividerWidth = 0,
  speed = 75,
  isLTR = false,
  horizontal = true,
  widgetId,
  animate = true,
  cloneOffset,
}: Props) {
  const { onViewChange } = use(ViewableItemsContext);
  const viewport = use(ViewportContext);
  /** The length of one pass: the first copy with its gap. 0 until the content has been measured. */
  const [period, setPeriod] = useState(0);
  const [frameWidth, setFrameWidth] = useState(0);
  const isMoving = useRef(false);
  /**
   * The animation runs only while the feed, the screen, the app and the window all show it. In a list that
   * doesn't report its scrolling it always runs.
   */
  const shown = useRef({ inFeed: true, screen: true, app: true, inWindow: !viewport.noticesScrolling });
  /** The progress of the current pass, from 0 to 1. */
  const progress = useAnimatedValue(0);

  const drift = (done: number) => {
    // The second copy is now where the first one began, so the pass can restart unnoticed.
    if (done === 1) progress.setValue(0);
    const from = done % 1;
    const passMs = speed * period;
    const toValue = Math.min(1, from + STEP_MS / passMs);
    Animated.timing(progress, {
      toValue,
      duration: (toValue - from) * passMs,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      if (!finished) return;
      viewport.moved();
      drift(toValue);
    });
  };

  const follow = useEffectEvent((change: Partial<typeof shown.current> = {}) => {
    Object.assign(shown.current, change);
    const canMove = period > 0 && Object.values(shown.current).every(Boolean);
    if (canMove === isMoving.current) return;
    isMoving.current = canMove;
    progress.stopAnimation(done => isMoving.current && drift(done));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another width takes another time
  useEffect(() => {
    follow();
    return () => {
      isMoving.current = false;
      progress.stopAnimation();
    };
  }, [period, progress]);

  useEffect(
    () =>
      onViewChange(({ item, isViewable }) => {
        if (item?.id != null && item.id === widgetId) follow({ inFeed: isViewable });
      }),
    [onViewChange, widgetId],
  );

  useScreenFocus(isFocused => follow({ screen: isFocused }));
  useAppStateListener(useCallback(isActive => follow({ app: isActive }), []));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setPeriod(animate && width > dividerWidth ? width : 0);
  };

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: isLTR ? [-period, 0] : [0, -period],
  });
  // With few cards, more copies are needed to fill the frame.
  const copies = period && Math.max(1, Math.ceil(frameWidth / period));
  const gap = <View style={{ width: dividerWidth }} />;

  return (
    <InView onChange={isInView => viewport.noticesScrolling && follow({ inWindow: isInView })}>
      <ScrollView
        horizontal={horizontal}
        scrollEnabled={false}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        style={style}
        onLayout={({ nativeEvent }) => setFrameWidth(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
          <View onLayout={measure} style={styles.row}>
            {gap}
            <ChildrenClone cloneOffset={cloneOffset}>{children}</ChildrenClone>
          </View>
          {Array.from({ length: copies }, (_, copy) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
            <View key={copy} aria-hidden style={styles.row}>
              {gap}
              {children}
            </View>
          ))}
        </Animated.View>
      </ScrollView>
    </InView>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
