import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { getStoreBrandImageUrl } from '../../data/storeImages';

type Props = {
  /** Media id. */
  logo?: string;
};

/** A store's logo in the lower corner of its cover. */
export function CoverLogo({ logo }: Props) {
  const { width } = useWindowDimensions();
  const screen = useScreenSize();
  const isSmall = screen === ScreenSize.Small || screen === ScreenSize.Normal;
  const size = isSmall ? 0.15 * width || 60 : 80;
  if (!logo) return null;
  return (
    <ShopLogo
      url={getStoreBrandImageUrl(logo, { height: size }, true)}
      size={size}
      borderRadius={12}
      style={[styles.logo, { left: isSmall ? 16 : 24 }]}
    />
  );
}

const styles = StyleSheet.create({ logo: { position: 'absolute', bottom: 16 } });
