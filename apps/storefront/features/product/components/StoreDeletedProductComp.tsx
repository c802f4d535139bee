import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { StoreClosedContent } from '@storefront/features/store/StoreClosedContent';
import { StoreCloseSubtextAndCta } from '@storefront/features/store/StoreCloseSubtextAndCta';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderLeft, PageHeader } from './HeaderPDP';

/** Replaces a product whose store has closed. */
export function StoreDeletedProductComp() {
  const { height } = useWindowDimensions();
  const isLarge = useScreenSize() === ScreenSize.Large;
  return (
    <View style={[styles.page, { minHeight: isLarge ? 640 : height }]}>
      {!isLarge && (
        <PageHeader>
          <HeaderLeft color="color-basic-100" />
        </PageHeader>
      )}
      <CdnImage id="doriv/pdp_store_deleted" width={WIDTH} height={140} />
      <Text category="s1" weight="bold" accessibilityRole="header" style={styles.title}>
        Whoops! This product is not available anymore
      </Text>
      <StoreClosedContent style={styles.closed} />
      {!isPlatform('web') && (
        <>
          <Divider style={styles.divider} />
          <StoreCloseSubtextAndCta />
        </>
      )}
    </View>
  );
}

const WIDTH = 258;

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingVertical: 64 },
  title: { width: WIDTH, marginTop: 24, textAlign: 'center' },
  closed: { paddingVertical: 24 },
  divider: { marginTop: 32, marginBottom: 48 },
});
