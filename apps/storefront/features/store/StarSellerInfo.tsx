import { afterInteractions } from '@platform/afterInteractions';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useEffect } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SF_ANALYTICS_EVENT_NAMES } from './events';

type Props = { showDialog: boolean; closeDialog: () => void; storeId: string };

const DESCRIPTION =
  'This store provides excellent customer service. With prompt chat responses, timely order fulfilment, and excellent customer ratings.';
const DESKTOP_WIDTH = 375;
const BOX_SIZE = 58;
const ANIMATION_DELAY = 100;
const ANIMATION_DURATION = 450;
/** On a web page the sheet isn't animated. */
const MOVES = !isPlatform('web');

/** Explains the star-seller badge. */
export function StarSellerInfo({ showDialog, closeDialog, storeId }: Props) {
  const isDesktop = useIsDesktop();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      open={showDialog}
      onClose={closeDialog}
      style={[
        styles.sheet,
        isDesktop ? styles.desktop : { ...styles.phone, paddingBottom: Math.max(bottom + 4, 20) },
      ]}
    >
      <Content storeId={storeId} />
    </BottomSheet>
  );
}

function Content({ storeId }: Pick<Props, 'storeId'>) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const width = useIsDesktop() ? DESKTOP_WIDTH : window.width;
  const artWidth = Math.min(0.41 * window.width, 153);
  const presence = useAnimatedValue(MOVES ? 0 : 1);

  useEffect(() => {
    Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.STAR_SELLER_INFO, label: storeId });
  }, [storeId]);
  useEffect(() => {
    if (!MOVES) return;
    const motion = Animated.timing(presence, {
      toValue: 1,
      delay: ANIMATION_DELAY,
      duration: ANIMATION_DURATION,
      useNativeDriver: NATIVE_DRIVER,
    });
    const callOff = afterInteractions(() => motion.start());
    return () => {
      callOff();
      motion.stop();
    };
  }, [presence]);

  const between = (from: number, to: number) =>
    presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View style={styles.content}>
      <CdnImage
        id="doriv/dotted_radial_pattern"
        isImageKitEnabled
        width={width}
        height={0.6 * width}
        style={styles.pattern}
      />
      <View
        style={[styles.medal, { left: (width - BOX_SIZE) / 2, backgroundColor: value['color-positive-500'] }]}
      >
        <SvgIcon icon="StarBadge" width={40} height={40} color="color-basic-0" />
      </View>
      <Animated.View style={[styles.art, { opacity: presence }]}>
        <CdnImage id="doriv/star_seller" isImageKitEnabled width={artWidth} height={0.32 * artWidth} />
      </Animated.View>
      <Animated.View style={{ opacity: between(0.5, 1), transform: [{ translateY: between(16, 0) }] }}>
        <Text category="b2" color="high" style={styles.text}>
          {DESCRIPTION}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderRadius: 22 },
  phone: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  desktop: { width: DESKTOP_WIDTH, paddingBottom: 40 },
  content: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 32 },
  pattern: { position: 'absolute', top: 0, borderRadius: 22, opacity: 0.5 },
  // Half of the medal stands above the sheet.
  medal: {
    position: 'absolute',
    top: -BOX_SIZE / 2,
    width: BOX_SIZE,
    height: BOX_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BOX_SIZE / 2,
  },
  art: { marginTop: 24, marginBottom: 12 },
  text: { textAlign: 'center' },
});
