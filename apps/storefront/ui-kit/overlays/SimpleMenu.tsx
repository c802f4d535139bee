import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useModalFocus } from '@platform/useModalFocus';
import { useLayout } from '@storefront/design/layout/useLayout';
import { Overlay } from '@storefront/design/overlays/Overlay';
import { Portal } from '@storefront/design/Portal';
import { noFocusRing } from '@storefront/design/theme/noFocusRing';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useMeasure } from '../hooks/useMeasure';
import { AnimatedView } from './AnimatedView';
import { type Place, placeMenu } from './placeMenu';

type Props = Pick<ComponentProps<typeof AnimatedView>, 'xOrigin' | 'yOrigin'> & {
  /** The view that the menu opens over. */
  anchorEl: HostInstance | null;
  /** Asks the owner to unmount the menu. */
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  skipAndroidStatusBar?: boolean;
  /** A press anywhere else closes the menu; otherwise the screen below stays usable. */
  showOverlay?: boolean;
};

const MOTION_MS = 75;

/** A small menu over the control that opened it. */
export function SimpleMenu({ anchorEl, skipAndroidStatusBar, showOverlay = true, ...rest }: Props) {
  const [layer, setLayer] = useState<HostInstance | null>(null);
  const anchor = useMeasure(anchorEl, skipAndroidStatusBar);
  // The portal may not begin at the window's corner.
  const origin = useMeasure(layer, skipAndroidStatusBar);

  return (
    <Portal isModal={showOverlay}>
      <View ref={setLayer} collapsable={false} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {anchor && origin && <OpenMenu {...rest} {...{ anchor, origin, showOverlay }} />}
      </View>
    </Portal>
  );
}

type OpenMenuProps = Omit<Props, 'anchorEl'> & { anchor: Place; origin: Place };

function OpenMenu({
  anchor,
  origin,
  showOverlay,
  onClose,
  xOrigin = 'left',
  yOrigin = 'top',
  style,
  children,
}: OpenMenuProps) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const [isVisible, setIsVisible] = useState(true);
  const [size, measure] = useLayout();
  const box = useRef<HostInstance>(null);
  useModalFocus(box, showOverlay);
  useHardwareBack(onClose, isVisible);
  useEscapeKey(onClose, isVisible);

  const { left, top } = placeMenu(anchor, size, window);
  return (
    <>
      {showOverlay && <Overlay testID="menu-overlay" onPress={() => setIsVisible(false)} />}
      <AnimatedView
        ref={box}
        role="menu"
        tabIndex={-1}
        xOrigin={xOrigin}
        yOrigin={yOrigin}
        duration={MOTION_MS}
        reverse={!isVisible}
        onFinish={() => !isVisible && onClose()}
        onLayout={measure}
        style={[
          styles.menu,
          { backgroundColor: value['color-background-primary'], borderColor: value['color-basic-15'] },
          // The menu is first laid out invisibly, to measure its size.
          size.measured ? { left: left - origin.pageX, top: top - origin.pageY } : styles.unplaced,
          shadow(1),
          style,
        ]}
      >
        {children}
      </AnimatedView>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    ...noFocusRing,
    position: 'absolute',
    minWidth: 160,
    borderRadius: 8,
    borderWidth: 1,
    paddingVertical: SpacingValue['space-small'],
  },
  unplaced: { left: 0, top: 0, opacity: 0 },
});
