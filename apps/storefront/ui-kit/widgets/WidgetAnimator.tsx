import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { memo, use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useScreenFocus } from '../focus/useScreenFocus';
import { useAppStateListener } from '../hooks/useAppStateListener';
import { ChildrenClone, type StyledChild } from './ChildrenClone';
import { getTimeRemaining } from './getTimeRemaining';
import { ViewableItemsContext } from './ViewableItemsContext';

type Props = {
  /** One element, as a rule a row of cards; all of them must be there when it is first measured. */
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
  /** What one pass moves: the first copy and its gap. None until there is something to move. */
  const [period, setPeriod] = useState(0);
  const isMeasured = useRef(false);
  const isPaused = useRef(false);
  /** Of the current pass, from 0 to 1. */
  const progress = useAnimatedValue(0);

  const pass = (duration: number) =>
    Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    });

  const start = useEffectEvent(() => {
    progress.setValue(0);
    Animated.loop(pass(speed * period)).start();
  });

  const pause = useEffectEvent(() => {
    if (!period) return;
    isPaused.current = true;
    progress.stopAnimation();
  });

  const resume = useEffectEvent(() => {
    if (!isPaused.current) return;
    isPaused.current = false;
    progress.stopAnimation(done => {
      if (isPaused.current) return;
      const rest = getTimeRemaining(period, speed * period, (1 - done) * period);
      pass(rest).start(({ finished }) => finished && start());
    });
  });

  useEffect(() => {
    if (period) start();
  }, [period]);

  useEffect(() => () => pause(), []);

  useEffect(
    () =>
      onViewChange(({ item, isViewable }) => {
        if (item?.id == null || item.id !== widgetId) return;
        if (isViewable) resume();
        else pause();
      }),
    [onViewChange, widgetId],
  );

  const follow = useCallback((isShown: boolean) => (isShown ? resume() : pause()), []);
  useScreenFocus(follow);
  useAppStateListener(follow);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isMeasured.current || !animate) return;
    isMeasured.current = true;
    const { width } = nativeEvent.layout;
    if (width > dividerWidth) setPeriod(width);
  };

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: isLTR ? [-period, 0] : [0, -period],
  });
  const gap = <View style={{ width: dividerWidth }} />;

  return (
    <ScrollView
      horizontal={horizontal}
      scrollEnabled={false}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={style}
    >
      <Animated.View onLayout={measure} style={{ flexDirection: 'row', transform: [{ translateX }] }}>
        {gap}
        <ChildrenClone cloneOffset={cloneOffset}>{children}</ChildrenClone>
        {period > 0 && (
          <>
            {gap}
            {children}
          </>
        )}
      </Animated.View>
    </ScrollView>
  );
});
