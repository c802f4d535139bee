import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useIsInFront } from '@platform/useIsInFront';
import { useModalFocus } from '@platform/useModalFocus';
import { Portal } from '@storefront/design/Portal';
import { noFocusRing } from '@storefront/design/theme/noFocusRing';
import { AnimatedView } from '@storefront/ui-kit/overlays/AnimatedView';
import { type ReactNode, useRef } from 'react';
import { type HostInstance, StatusBar, StyleSheet, View } from 'react-native';

type Props = { onBack: () => void; children: ReactNode };

const OPEN_MS = 200;

/**
 * Covers the whole screen. It lies in the host of overlays instead of a window of its own, so that a toast
 * can lie above it, and its state survives while another screen is in front.
 */
export const StoryModal = (props: Props) => (
  <Portal isModal>
    <Screen {...props} />
  </Portal>
);

function Screen({ onBack, children }: Props) {
  const screen = useRef<HostInstance>(null);
  const isInFront = useIsInFront();
  useModalFocus(screen);
  useHardwareBack(onBack);
  useEscapeKey(onBack);
  return (
    <AnimatedView xOrigin="center" yOrigin="center" duration={OPEN_MS} style={styles.screen}>
      <View ref={screen} role="dialog" aria-modal tabIndex={-1} style={styles.screen}>
        {children}
      </View>
      {isInFront && <StatusBar barStyle="light-content" />}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({ screen: { ...noFocusRing, flex: 1 } });
