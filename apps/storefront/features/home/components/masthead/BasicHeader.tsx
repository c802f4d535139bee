import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackToHost } from './BackToHost';
import { HeaderLogo } from './HeaderLogo';
import { MastheadAccount } from './MastheadAccount';

type Props = { logoOpacity?: Animated.Value };

export const ROW_HEIGHT = 56;

/** The row of the home's headers, arranged alike in the masthead and in the compact header. */
export const BasicHeader = memo(function BasicHeader({ logoOpacity }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { height: top + ROW_HEIGHT, paddingTop: top }]}>
      <BackToHost />
      <Animated.View style={[styles.logo, { top: top + LOGO_TOP, opacity: logoOpacity }]}>
        <HeaderLogo />
      </Animated.View>
      <MastheadAccount showLottie />
    </View>
  );
});

const LOGO_BOX = 36;
const LOGO_TOP = (ROW_HEIGHT - LOGO_BOX) / 2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  logo: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: LOGO_BOX,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
