import { Surface } from '@storefront/design/layout/Surface';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { type ReactNode, use } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AuthContext } from './AuthContext';

type Props = { children: ReactNode };

const MAX_WIDTH = 536;
const MARGINS = 2 * SpacingValue['space-x-large'];

/** The frame of a login step: the whole screen, or a card in the middle. */
export function AuthScreenContainer({ children }: Props) {
  const { fullscreen } = use(AuthContext);
  const window = useWindowDimensions();
  if (fullscreen) return <View style={styles.screen}>{children}</View>;

  const size = { width: Math.min(MAX_WIDTH, window.width - MARGINS), maxHeight: window.height - MARGINS };
  return (
    <View style={styles.middle}>
      {/* Takes the presses that would otherwise reach the backdrop and close the login. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.touchArea}>
        <Surface color="color-background-primary" style={[styles.card, size]}>
          {children}
        </Surface>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  touchArea: { cursor: 'auto' },
  card: { borderRadius: 16, overflow: 'hidden' },
});
