import { Surface } from '@storefront/design/layout/Surface';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CdnImage } from '../media/CdnImage';

/** Shared by the pages of a store and the widgets that open it. */
export const TEST_IDS_COMMON = {
  SHOP_LOGO: 'shop-logo',
  CHAT_FLOATING_CTA: 'chat-floating-cta',
  CART_FLOATING_CTA: 'cart-floating-cta',
};

const FALLBACK = 'doriv/shop_logo_fallback';

type Props = ComponentProps<typeof Surface> &
  Pick<ComponentProps<typeof CdnImage>, 'resizeMode' | 'isImageKitEnabled'> & {
    /** Media id or address. */
    url?: string | null;
    size?: number;
    borderRadius?: number;
  };

/** A store's logo on a tile. */
export function ShopLogo({
  url,
  size = 60,
  borderRadius = 16,
  resizeMode = 'cover',
  isImageKitEnabled,
  style,
  ...rest
}: Props) {
  const { value } = useTheme();
  const inner = size - StyleSheet.hairlineWidth;
  return (
    <Surface
      color="color-basic-0"
      {...rest}
      style={[
        styles.tile,
        { width: size, height: size, borderRadius, borderColor: value['color-basic-30'] },
        style,
      ]}
    >
      <CdnImage
        id={url}
        fallbackId={FALLBACK}
        width={inner}
        height={inner}
        resizeMode={resizeMode}
        isImageKitEnabled={isImageKitEnabled}
        style={{ borderRadius }}
        testID={TEST_IDS_COMMON.SHOP_LOGO}
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderWidth: StyleSheet.hairlineWidth },
});
