import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useModalFocus } from '@platform/useModalFocus';
import {
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type HostInstance,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { useLayout } from '../layout/useLayout';
import { IsCoveredContext, Portal } from '../Portal';
import { Text } from '../text/Text';
import { type Color, colorOf } from '../theme/colorOf';
import { noFocusRing } from '../theme/noFocusRing';
import { useTheme } from '../theme/useTheme';
import { Overlay } from './Overlay';
import { placeTooltip, type Rect, type TooltipSide, WINDOW_MARGIN } from './placeTooltip';
import { useIsSnackbarShown } from './Snackbar';
import type { TooltipPlacement } from './TooltipPlacement';
import type { TooltipTriggerMode } from './TooltipTriggerMode';

type BubbleProps = {
  message: ReactNode;
  placement?: TooltipPlacement;
  /** In milliseconds, after which the tip closes by itself. */
  showDuration?: number;
  /** Covers the screen, so that a press anywhere only closes the tip. */
  showOverlay?: boolean;
  showPointer?: boolean;
  backgroundColor?: Color;
  pointerColor?: Color;
  style?: StyleProp<ViewStyle>;
  pointerCustomStyle?: StyleProp<ViewStyle>;
  additionalPointerOffset?: { horizontal?: number; vertical?: number };
  animationType?: 'fade' | 'slide';
  /** The distance from which a sliding tip comes. */
  translateValue?: number;
  animationDuration?: number;
  /** Has no effect: places are measured from the overlay's own corner, with or without a status bar. */
  skipStatusBar?: boolean;
};

type Props = BubbleProps & {
  children: ReactElement;
  /** Opens and closes the tip; without it, a tap does (see `triggerMode`). */
  visible?: boolean;
  triggerMode?: TooltipTriggerMode;
  onOpen?: () => void;
  onClose?: () => void;
  /** Draws the tip inside the screen, where a scrolling parent may clip it, and not above every screen. */
  withoutPortal?: boolean;
  containerWrapperStyle?: StyleProp<ViewStyle>;
};

/** A bubble beside its one child. */
export function Tooltip({
  children,
  visible,
  triggerMode,
  onOpen,
  onClose,
  withoutPortal = false,
  containerWrapperStyle,
  showOverlay = false,
  ...bubble
}: Props) {
  const [isOpenByTap, setIsOpenByTap] = useState(false);
  const isOpen = visible ?? isOpenByTap;
  const anchor = useRef<HostInstance>(null);
  const isCovered = use(IsCoveredContext);
  // A hint that shows by itself gives way to what tells the shopper of their last step.
  const isInWay = useIsSnackbarShown() && visible && !showOverlay;

  const open = () => {
    setIsOpenByTap(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpenByTap(false);
    onClose?.();
  };

  // While a dialog covers the child, the child's tip must not lie over the dialog, unless the tip is modal
  // itself.
  const tip = isOpen && !isInWay && (showOverlay || !isCovered) && (
    <Bubble
      {...bubble}
      anchor={anchor}
      showOverlay={showOverlay}
      isTemporary={showOverlay || triggerMode === 'TAP'}
      onClose={close}
    />
  );
  return (
    <View ref={anchor} collapsable={false} style={containerWrapperStyle}>
      {triggerMode === 'TAP' ? withTap(children, isOpen ? close : open) : children}
      {tip && (withoutPortal ? tip : <Portal isModal={showOverlay}>{tip}</Portal>)}
    </View>
  );
}

/** A child that takes presses keeps its own handler; any other becomes pressable. */
function withTap(child: ReactElement, onTap: () => void) {
  const { onPress, hitSlop, accessibilityLabel } = child.props as PressableProps;
  if (!onPress)
    return (
      <Pressable role="button" aria-label={accessibilityLabel} hitSlop={hitSlop} onPress={onTap}>
        {child}
      </Pressable>
    );
  return cloneElement(child as ReactElement<PressableProps>, {
    onPress: event => {
      onPress(event);
      onTap();
    },
  });
}

const POINTER = { depth: 6, width: 14 };
const FADE_MS = 200;

type OpenBubbleProps = BubbleProps & {
  anchor: RefObject<HostInstance | null>;
  /** The back key closes the tip. It doesn't close a hint that the owner shows for a while. */
  isTemporary: boolean;
  onClose: () => void;
};

function Bubble({
  anchor,
  message,
  placement = 'BOTTOM',
  showDuration,
  showOverlay = false,
  showPointer = true,
  backgroundColor = 'color-basic-100',
  pointerColor = backgroundColor,
  style,
  pointerCustomStyle,
  additionalPointerOffset: { horizontal = 0, vertical = 0 } = {},
  animationType = 'fade',
  translateValue = 0,
  animationDuration = FADE_MS,
  isTemporary,
  onClose,
}: OpenBubbleProps) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const layer = useRef<HostInstance>(null);
  const box = useRef<HostInstance>(null);
  const [places, setPlaces] = useState<{ layer: Rect; anchor: Rect }>();
  const [size, measureBubble] = useLayout();
  const presence = useAnimatedValue(0);

  useHardwareBack(onClose, isTemporary);
  useEscapeKey(onClose, isTemporary);
  useModalFocus(box, showOverlay);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!showDuration) return;
    const timer = setTimeout(() => close(), showDuration);
    return () => clearTimeout(timer);
  }, [showDuration]);

  const [first] = useState(window);
  const isResized = first.width !== window.width || first.height !== window.height;
  useEffect(() => {
    if (isResized) close();
  }, [isResized]);

  const isPlaced = size.measured && !!places;
  useEffect(() => {
    if (!isPlaced) return;
    const motion = Animated.timing(presence, {
      toValue: 1,
      duration: animationDuration,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [presence, isPlaced, animationDuration]);

  const measure = async () => {
    if (!layer.current || !anchor.current) return;
    // In parallel, as the tip may close during the measuring.
    const [ofLayer, ofAnchor] = await Promise.all([inWindow(layer.current), inWindow(anchor.current)]);
    setPlaces({ layer: ofLayer, anchor: ofAnchor });
  };

  const gap = showPointer ? POINTER.depth + 2 : 4;
  const place = places && placeTooltip({ placement, anchor: places.anchor, bubble: size, window, gap });
  const origin = places?.layer ?? { x: 0, y: 0 };
  const slide = presence.interpolate({ inputRange: [0, 1], outputRange: [translateValue, 0] });
  const isUpright = place?.side === 'TOP' || place?.side === 'BOTTOM';
  const windowSize = { width: window.width, height: window.height };

  return (
    <View ref={layer} onLayout={measure} pointerEvents="box-none" style={[styles.layer, windowSize]}>
      {showOverlay && (
        <Overlay onPress={onClose} style={[styles.layer, windowSize, { left: -origin.x, top: -origin.y }]} />
      )}
      <Animated.View
        ref={box}
        role="tooltip"
        aria-live="polite"
        tabIndex={-1}
        onLayout={measureBubble}
        style={[
          noFocusRing,
          styles.bubble,
          {
            backgroundColor: colorOf(value, backgroundColor),
            maxWidth: window.width - 2 * WINDOW_MARGIN,
            left: (place?.left ?? 0) - origin.x,
            top: (place?.top ?? 0) - origin.y,
            opacity: presence,
          },
          animationType === 'slide' && {
            transform: [isUpright ? { translateY: slide } : { translateX: slide }],
          },
          style,
        ]}
      >
        {isValidElement(message) ? (
          message
        ) : (
          <Text category="b3" color="color-basic-0">
            {message}
          </Text>
        )}
        {showPointer && place && (
          <View
            style={[
              pointerStyle(place.side, place.pointer, colorOf(value, pointerColor)),
              { transform: [{ translateX: horizontal }, { translateY: vertical }] },
              pointerCustomStyle,
            ]}
          />
        )}
      </Animated.View>
    </View>
  );
}

const inWindow = (view: HostInstance) =>
  new Promise<Rect>(resolve =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** A triangle made of borders. A turned square would overlap the bubble, which shows in a translucent colour. */
function pointerStyle(side: TooltipSide, middle: number, color: string): ViewStyle {
  const { depth, width } = POINTER;
  const along = middle - width / 2;
  const base = {
    position: 'absolute',
    width: 0,
    height: 0,
    borderColor: 'transparent',
    borderWidth: width / 2,
  } as const;
  return {
    TOP: {
      ...base,
      left: along,
      bottom: -depth,
      borderTopWidth: depth,
      borderTopColor: color,
      borderBottomWidth: 0,
    },
    BOTTOM: {
      ...base,
      left: along,
      top: -depth,
      borderBottomWidth: depth,
      borderBottomColor: color,
      borderTopWidth: 0,
    },
    LEFT: {
      ...base,
      top: along,
      right: -depth,
      borderLeftWidth: depth,
      borderLeftColor: color,
      borderRightWidth: 0,
    },
    RIGHT: {
      ...base,
      top: along,
      left: -depth,
      borderRightWidth: depth,
      borderRightColor: color,
      borderLeftWidth: 0,
    },
  }[side];
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, top: 0 },
  bubble: { position: 'absolute', padding: 12, borderRadius: 8 },
});
