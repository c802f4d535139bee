import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StyleSheet, View } from 'react-native';

type Props = { storeInfo: StoreRecord; hasFullStoreName?: boolean };

const LOGO_SIZE = 40;

/** Names the store, as the guest's checkout has no title. */
export const HeaderLeft = ({ storeInfo, hasFullStoreName = false }: Props) => (
  <View style={styles.row}>
    <ShopLogo
      url={getStoreBrandImageUrl(storeInfo, { height: LOGO_SIZE }, true)}
      size={LOGO_SIZE}
      borderRadius={8}
      isImageKitEnabled
    />
    <HeaderText weight="bold" numberOfLines={1} style={[styles.name, !hasFullStoreName && styles.short]}>
      {storeInfo.name}
    </HeaderText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'], marginLeft: 8 },
  name: { flexShrink: 1 },
  short: { maxWidth: '65%' },
});
