import { useCovers } from '@platform/covers';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useModalFocus } from '@platform/useModalFocus';
import { useOnMount } from '@platform/useOnMount';
import { type ReactNode, Suspense, useEffect, useReducer, useRef } from 'react';
import {
  Animated,
  type HostInstance,
  StatusBar,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '../controls/ActivityIndicator';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { useLayout } from '../layout/useLayout';
import { Portal } from '../Portal';
import { noFocusRing } from '../theme/noFocusRing';
import { useTheme } from '../theme/useTheme';
import { Overlay } from './Overlay';
import { useWindowBack } from './PhoneWindow';

export type DialogCloseReason = 'hardwareback' | 'escapekey' | 'backdropclick';

type OpenDialogProps = Omit<ViewProps, 'style' | 'ref'> & {
  /** Asks the owner to close the dialog. Without it, only the owner closes the dialog. */
  onClose?: (reason: DialogCloseReason) => void;
  onShow?: () => void;
  animate?: boolean;
  verticalAlignDialog?: 'top' | 'center' | 'bottom';
  /** Without a backdrop, the screen around the dialog stays in use. */
  showBackdrop?: boolean;
  overlayStyle?: StyleProp<ViewStyle>;
  disableBackdropClose?: boolean;
  disableHardwareBackClose?: boolean;
  disableEscapeKeyClose?: boolean;
  fullWidth?: boolean;
  fullScreen?: boolean;
  maxWidth?: ViewStyle['maxWidth'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Props = OpenDialogProps & {
  open: boolean;
  /** Draws the dialog above every screen; otherwise over its parent. */
  usePortal?: boolean;
};

export function Dialog({ open, usePortal = true, ...rest }: Props) {
  const { showBackdrop = true } = rest;
  useCovers(open && showBackdrop && !usePortal);
  if (!open) return null;
  if (!usePortal) return <OpenDialog {...rest} />;
  return (
    <Portal isModal={showBackdrop}>
      <OpenDialog {...rest} />
    </Portal>
  );
}

const OPEN_MS = 200;
const CLOSE_MS = 100;
/** The space between the dialog and the window, both sides together. */
const MARGIN = 48;
const STATUS_BAR = StatusBar.currentHeight ?? 0;

function OpenDialog({
  onClose,
  onShow,
  animate = true,
  verticalAlignDialog = 'center',
  showBackdrop = true,
  overlayStyle,
  disableBackdropClose = false,
  disableHardwareBackClose = false,
  disableEscapeKeyClose = false,
  fullWidth,
  fullScreen,
  maxWidth,
  style,
  children,
  onLayout,
  ...rest
}: OpenDialogProps) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const [layout, measure] = useLayout();
  const presence = useAnimatedValue(animate ? 0 : 1);
  const isInPlace = useRef(false);
  const isClosing = useRef(false);
  const [closings, countClosing] = useReducer((count: number) => count + 1, 0);
  const box = useRef<HostInstance>(null);
  useModalFocus(box, showBackdrop);

  // The dialog also comes in again when its owner keeps it open after a close request.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    isClosing.current = false;
    move(presence, 1, animate ? OPEN_MS : 0).start(({ finished }) => {
      isInPlace.current = finished;
    });
    return () => presence.stopAnimation();
  }, [presence, closings]);

  useOnMount(() => onShow?.());

  const close = (reason: DialogCloseReason, isDisabled: boolean) => {
    if (isDisabled || isClosing.current || !onClose) return;
    if (!animate) return onClose(reason);
    isClosing.current = true;
    move(presence, 0, CLOSE_MS).start(({ finished }) => {
      if (!finished) return;
      onClose(reason);
      countClosing();
    });
  };

  // Where the screen below stays in use, a back key that closes nothing here belongs to that screen.
  const goBack = () => close('hardwareback', disableHardwareBackClose);
  useHardwareBack(goBack, showBackdrop || !disableHardwareBackClose);
  useWindowBack(goBack, showBackdrop || !disableHardwareBackClose);
  useEscapeKey(() => close('escapekey', disableEscapeKeyClose), showBackdrop || !disableEscapeKeyClose);

  const between = (outputRange: number[]) => presence.interpolate({ inputRange: [0, 1], outputRange });
  const motion = {
    top: { opacity: presence },
    center: { transform: [{ scale: presence }] },
    bottom: { transform: [{ translateY: between([layout.height || window.height, 0]) }] },
  }[verticalAlignDialog];

  return (
    <View style={[styles.frame, styles[verticalAlignDialog]]} pointerEvents="box-none">
      {showBackdrop && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: presence }]}>
          <Overlay
            backgroundColor="primary"
            testID="dialog-backdrop"
            style={overlayStyle}
            // The second of two quick presses on the button that opened the dialog lands here, too.
            onPress={() => close('backdropclick', disableBackdropClose || !isInPlace.current)}
          />
        </Animated.View>
      )}
      <Animated.View
        role="dialog"
        aria-modal={showBackdrop}
        tabIndex={-1}
        {...rest}
        ref={box}
        onLayout={event => {
          measure(event);
          onLayout?.(event);
        }}
        style={[
          styles.box,
          verticalAlignDialog === 'bottom' && styles.sheet,
          {
            backgroundColor: value['color-background-primary'],
            maxWidth: maxWidth ?? window.width - MARGIN,
            maxHeight: window.height - MARGIN - STATUS_BAR,
          },
          fullWidth && styles.fullWidth,
          fullScreen && styles.fullScreen,
          motion,
          style,
        ]}
      >
        <Suspense fallback={<ActivityIndicator size="large" style={styles.waiting} />}>{children}</Suspense>
      </Animated.View>
    </View>
  );
}

const move = (presence: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(presence, { toValue, duration, useNativeDriver: NATIVE_DRIVER });

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  top: { justifyContent: 'flex-start', paddingTop: MARGIN / 2 + STATUS_BAR },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  // Shrinks with the space that a keyboard leaves.
  box: { ...noFocusRing, flexShrink: 1, borderRadius: 12 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  fullWidth: { width: '100%' },
  waiting: { padding: 48 },
  fullScreen: { width: '100%', height: '100%', maxWidth: '100%', maxHeight: '100%', borderRadius: 0 },
});
