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
  /** One element, as a rule a row of cards. */
  children: StyledChild;
  style?: StyleProp<ViewStyle>;
  /** The gap before each copy of the content. */
  dividerWidth?: number;
  /** Milliseconds for each pixel. */
  speed?: number;
  isLTR?: boolean;
  horizontal?: boolean;
  /** Of the widget in its feed: it rests while the feed reports it out of sight. */
  widgetId?: string;
  animate?: boolean;
  /** How far the second copy moves up to the first. */
  cloneOffset?: number;
};

/** React Native learns where its views are at the end of a motion only, and judges presses and what is seen by that. */
const STEP_MS = 1000;

/** Moves its content sideways without end, and goes on where it was after a pause. */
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
  /** What one pass moves: the first copy and its gap. None until there is something to move. */
  const [period, setPeriod] = useState(0);
  const [frameWidth, setFrameWidth] = useState(0);
  const isMoving = useRef(false);
  /**
   * It moves only while the feed, the screen, the app and the window all show it. In a list that doesn't tell when it
   * scrolls, it moves unseen rather than never.
   */
  const shown = useRef({ inFeed: true, screen: true, app: true, inWindow: !viewport.noticesScrolling });
  /** Of the current pass, from 0 to 1. */
  const progress = useAnimatedValue(0);

  const drift = (done: number) => {
    // The copies stand now where the first one began.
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
  // Few cards take more copies to fill the frame to its end.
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
