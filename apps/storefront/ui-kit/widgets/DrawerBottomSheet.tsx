import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import {
  type ComponentType,
  memo,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Dimensions,
  PanResponder,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export type DrawerBottomSheetMethods = { expand: () => void; close: () => void };

type Props = {
  ref?: Ref<DrawerBottomSheetMethods>;
  children?: ReactNode;
  headerComponent?: ComponentType;
  /** The height of the visible part after opening. */
  heightWhenOpened: number;
  /** The sheet's full height, in percent of the screen. */
  maxSnapToPercent: number;
  onOpenCb?: () => void;
  onOpenMaxHeightCb?: () => void;
  onCloseCb?: () => void;
  style?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const SCREEN_HEIGHT = Dimensions.get('screen').height;

/**
 * A sheet below its parent's bottom edge until its owner opens it; dragging its handle extends it to its full
 * height.
 */
export const DrawerBottomSheet = memo(function DrawerBottomSheet(props: Props) {
  const { ref, children, headerComponent: Header, maxSnapToPercent, style, lineStyle, testID } = props;
  const { value } = useTheme();
  const offset = useAnimatedValue(0);
  /** The offset at which the sheet rests, or to which it moves. */
  const rest = useRef(0);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const height = (maxSnapToPercent / 100) * SCREEN_HEIGHT;

  useImperativeHandle(ref, () => {
    const moveTo = (toValue: number, tell?: () => void) => {
      rest.current = toValue;
      tell?.();
      Animated.timing(offset, { toValue, duration: 200, useNativeDriver: NATIVE_DRIVER }).start();
    };
    return {
      expand: () => moveTo(-latest.current.heightWhenOpened, latest.current.onOpenCb),
      close: () => moveTo(0, latest.current.onCloseCb),
    };
  }, [offset]);

  const [drag] = useState(() => {
    const settle = (travel: number) => {
      const { heightWhenOpened, onOpenCb, onOpenMaxHeightCb } = latest.current;
      const isFull = rest.current + travel <= -(height + heightWhenOpened) / 2;
      const toValue = isFull ? -height : -heightWhenOpened;
      rest.current = toValue;
      if (isFull) onOpenMaxHeightCb?.();
      else onOpenCb?.();
      Animated.spring(offset, { toValue, useNativeDriver: NATIVE_DRIVER }).start();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => offset.setValue(rest.current + dy),
      onPanResponderRelease: (_, { dy }) => settle(dy),
      onPanResponderTerminate: (_, { dy }) => settle(dy),
    });
  });

  return (
    <Animated.View
      testID={testID}
      style={[
        styles.sheet,
        {
          height,
          bottom: -height,
          borderColor: value['color-basic-15'],
          backgroundColor: value['color-basic-0'],
          transform: [{ translateY: offset }],
        },
        style,
      ]}
    >
      <View style={[styles.strip, lineStyle]} {...drag.panHandlers}>
        <View style={[styles.handle, { backgroundColor: value['color-basic-15'] }]} />
      </View>
      {Header && <Header />}
      <ScrollView>{children}</ScrollView>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  sheet: { position: 'absolute', width: '100%', borderTopWidth: 1 },
  strip: {
    width: '100%',
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'pointer',
    userSelect: 'none',
  },
  handle: { width: 60, height: 4, borderRadius: 10 },
});
