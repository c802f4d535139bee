import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Text } from '@storefront/design/text/Text';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { NAVBAR_HEIGHT } from '@storefront/shell/constants/common';
import { CART_GENERIC_ERROR_BACKGROUND_ID } from '@storefront/shell/constants/mediaIds';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { isCartErrorUnknown, isStoreConfigNotFound } from '../data/cartStatus';

type Copies = { title: string; subtitle: string; cta?: string };

const NOT_FOUND: Copies = {
  title: 'Whooops!',
  subtitle:
    'The Ravirurev/Cart that you are looking for might be temporarily unavailable or has been removed.',
  cta: 'Explore other Doriv',
};
const OUT_OF_REACH: Copies = { title: "Hmm..Can't reach the store", subtitle: 'Please try again later' };
const BROKEN: Copies = {
  title: "Something's not right",
  subtitle:
    "Looks like there's an error finding the cart. Please check the link or try reaching the seller directly. ",
};

/** Replaces a cart that can't be shown. */
export function GenericError({ cartStatus }: { cartStatus?: string }) {
  const isLarge = useIsDesktop();
  const { height } = useWindowDimensions();
  const half = { flex: 0, height: height / 2 - NAVBAR_HEIGHT };
  const size = useSelectScreen<ViewStyle>({ lg: half, md: half, default: { flex: 1 } });
  const copies = isStoreConfigNotFound(cartStatus)
    ? OUT_OF_REACH
    : isCartErrorUnknown(cartStatus)
      ? BROKEN
      : NOT_FOUND;
  if (isLarge)
    return (
      <View style={[styles.large, size]}>
        <Message {...copies} />
      </View>
    );
  return (
    <CdnImageBackground
      id={CART_GENERIC_ERROR_BACKGROUND_ID}
      resizeMode="stretch"
      style={[styles.page, size]}
    >
      <Message {...copies} />
    </CdnImageBackground>
  );
}

function Message({ title, subtitle, cta }: Copies) {
  const navigation = useNavigation<StorefrontNavigation>();
  const root = useDorivNavigation();
  const home = ['DorivHome', { screen: 'Explore' }] as const;
  const goHome = () => (root ? root.navigate(...home) : navigation.navigate(...home));
  return (
    <View style={styles.message}>
      <Text category="h4" weight="bold" style={styles.text}>
        {title}
      </Text>
      <Text category="b1" color="medium" style={styles.text}>
        {subtitle}
      </Text>
      {cta && (
        <Button onPress={goHome} style={styles.cta}>
          {cta}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', padding: 32 },
  large: { alignItems: 'center', justifyContent: 'center' },
  message: { maxWidth: 300, alignSelf: 'center', gap: 8 },
  text: { textAlign: 'center' },
  cta: { marginTop: 24 },
});
