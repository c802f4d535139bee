import { afterInteractions } from '@platform/afterInteractions';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useIsFocused } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useLayout } from '@storefront/design/layout/useLayout';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { DORIV_LOGO_ORANGE } from '@storefront/shell/constants/mediaIds';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { RemoteLottie } from '@storefront/ui-kit/media/RemoteLottie';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import { getStoreBrandImageUrl } from '../data/storeImages';

const STORE_ONBOARDING_BODY_POINTS = [
  {
    content: 'Discover brands, shop, pay and track orders — all in one single app.',
    imgId: 'doriv/consumer_onboarding_star',
    width: 34,
    height: 34,
  },
  {
    content: 'Brands on Doriv pay zero commission. This means you get to support brands that you believe in.',
    imgId: 'doriv/consumer_onboarding_heart',
    width: 34,
    height: 34,
  },
  {
    content: 'Chat with brands and even customize your orders.',
    imgId: 'doriv/consumer_onboarding_chat',
    width: 34,
    height: 26,
  },
];
const STORE_ONBOARDING_CONFETTI = 'activity-page/confettie_lottie.json';
const CONFETTI_HEIGHT = 140;
const SETTLE_MS = 100;
const OPEN_MS = 1200;
const CLOSE_MS = 100;
const KEYFRAMES = [0, 0.25, 0.5, 0.75, 1];

type Props = { onClose: (isOpen: false) => void };

/** Welcomes a shopper to their first store, with its logo and an explanation of the platform. */
export const StoreOnboardingBottomsheet = (props: Props) => (isPlatform('web') ? null : <Sheet {...props} />);

function Sheet({ onClose }: Props) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const isFocused = useIsFocused();
  const { name, settings } = useStoreInfo();
  const [{ height, measured }, onLayout] = useLayout();
  const [isVisible, setIsVisible] = useState(false);
  const progress = useAnimatedValue(0);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const cancel = afterInteractions(() => {
      timer = setTimeout(() => setIsVisible(true), SETTLE_MS);
    });
    move(progress, 1, OPEN_MS).start();
    return () => {
      cancel();
      clearTimeout(timer);
      progress.stopAnimation();
    };
  }, [progress]);

  const close = () =>
    move(progress, 0, CLOSE_MS).start(({ finished }) => {
      if (!finished) return;
      setIsVisible(false);
      onClose(false);
    });
  if (!isVisible || !isFocused) return null;

  const along = (outputRange: number[]) => progress.interpolate({ inputRange: KEYFRAMES, outputRange });
  const opacity = progress.interpolate({ inputRange: [0, 0.95, 1], outputRange: [0, 0, 1] });
  const logoWidth = Math.min(135, 0.35 * window.width);
  const logo = { width: logoWidth, height: 0.4 * logoWidth };
  return (
    <>
      <BottomSheet open animate={false} onClose={close} style={styles.sheet}>
        <Animated.View
          onLayout={onLayout}
          style={[
            styles.body,
            {
              backgroundColor: value['color-background-primary'],
              transform: [{ translateY: along([height, height / 3, height / 3, height / 3, 0]) }],
            },
          ]}
        >
          <DialogContent>
            <Animated.View
              style={[
                styles.logo,
                {
                  transform: [
                    { translateY: along([0, height, height / 3, height / 3, 0]) },
                    { scale: along([0, 0.75, 2, 2, 1]) },
                  ],
                },
              ]}
            >
              <ShopLogo url={getStoreBrandImageUrl({ settings }, logo, true)} borderRadius={20} />
            </Animated.View>
            <Animated.View style={[styles.texts, { opacity }]}>
              <View style={styles.welcome}>
                <Text weight="bold">{name}</Text>
                <Text>welcomes you to</Text>
                <CdnImage id={DORIV_LOGO_ORANGE} {...logo} resizeMode="contain" />
              </View>
              <Text category="h4" weight="bold" accessibilityRole="header">
                What's Doriv anyway?
              </Text>
              {STORE_ONBOARDING_BODY_POINTS.map(({ content, imgId, ...size }) => (
                <View key={imgId} style={styles.point}>
                  <CdnImage id={imgId} {...size} />
                  <Text weight="bold" style={styles.content}>
                    {content}
                  </Text>
                </View>
              ))}
              <Button onPress={close}>Let's go!</Button>
            </Animated.View>
          </DialogContent>
        </Animated.View>
      </BottomSheet>
      <Portal>
        <Animated.View
          pointerEvents="none"
          style={{ opacity, marginTop: measured ? window.height - height - logo.height : undefined }}
        >
          <LottieAnimationContainer lottiePath={STORE_ONBOARDING_CONFETTI} />
        </Animated.View>
      </Portal>
    </>
  );
}

const LottieAnimationContainer = ({ lottiePath }: { lottiePath: string }) => (
  <View style={styles.confetti}>
    <RemoteLottie id={lottiePath} loop />
  </View>
);

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });

const styles = StyleSheet.create({
  sheet: { backgroundColor: 'transparent' },
  body: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  logo: { position: 'absolute', top: -30, alignSelf: 'center', zIndex: 1 },
  texts: { gap: 16, paddingTop: 32 },
  welcome: { alignItems: 'center' },
  point: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  content: { width: '75%' },
  confetti: { height: CONFETTI_HEIGHT, overflow: 'hidden' },
});
