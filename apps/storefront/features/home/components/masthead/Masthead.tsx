import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { memo } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { mastheadPicture } from '../../mastheadPicture';
import { BasicHeader } from './BasicHeader';
import { MASTHEAD_LOTTIE_STORAGE_KEY, MASTHEAD_LOTTIE_STORAGE_KEY_LIMIT } from './useAutoplayMastheadLottie';

/** The picture that opens the home's feed, with the header's row over it. */
export const Masthead = memo(function Masthead() {
  const { width } = useWindowDimensions();
  const picture = mastheadPicture(width);
  const [fadesIn] = useShowCounter(MASTHEAD_LOTTIE_STORAGE_KEY, MASTHEAD_LOTTIE_STORAGE_KEY_LIMIT);
  const opacity = useAnimatedValue(fadesIn ? 0 : 1);
  // Also called when the picture fails to load.
  const showLogo = () =>
    Animated.timing(opacity, {
      toValue: 1,
      duration: 1000,
      // Lists wait for running interactions before they draw what lies ahead.
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start();

  return (
    <View style={{ width, height: picture.height }}>
      <CdnImage {...picture} style={styles.picture} onLoadEnd={showLogo} />
      <View style={styles.row}>
        <BasicHeader logoOpacity={opacity} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  picture: { borderBottomLeftRadius: 32, borderBottomRightRadius: 32 },
  row: { position: 'absolute', top: 0, left: 0, right: 0 },
});
