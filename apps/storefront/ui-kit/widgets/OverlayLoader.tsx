import { useHardwareBack } from '@platform/useHardwareBack';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Overlay } from '@storefront/design/overlays/Overlay';
import { Portal } from '@storefront/design/Portal';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = { visible?: boolean; style?: StyleProp<ViewStyle> };

/** Blocks the whole app while a process must not be disturbed. */
export function OverlayLoader({ visible, style }: Props) {
  if (!visible) return null;
  return (
    <Portal isModal isLoader>
      <Cover style={style} />
    </Portal>
  );
}

function Cover({ style }: Pick<Props, 'style'>) {
  // Ignores the back key, which would leave the running process.
  useHardwareBack(() => {});
  return (
    <Overlay style={[styles.cover, style]}>
      <ActivityIndicator size="large" aria-label="Loading" />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, .5)' },
});
