import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isNumber } from '@storefront/ui-kit/format/numbers';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StyleSheet, View } from 'react-native';
import { useEnquireActionHandler } from '../../cta/useEnquireActionHandler';
import { ARD_EVENTS } from '../../events';
import { ENQUIRY_FORM } from '../../logic/enquiryForm';

type Props = { product: ProductRecord; selectedVariant: ProductVariant | null };

/** Invites a shopper who hesitates to chat with the seller. */
export function ProductChat({ product, selectedVariant }: Props) {
  const { id, productType, price } = product;
  const { storeId, slug, name } = useStoreInfo();
  const navigation = useNavigation<StorefrontNavigation>();
  const variantId = selectedVariant?.id;
  const enquire = useEnquireActionHandler({ product, variantId });

  const openChat = () => {
    Analytics.clickEvent({
      category: ARD_EVENTS.CHAT,
      label: id,
      context: { productId: id, productType, selectedVariant: variantId },
    });
    if (!isNumber(price)) return enquire();
    navigation.navigate('ProductForms', {
      id,
      slug,
      storeId,
      isEnquireMode: true,
      variantId,
      formData: JSON.stringify([ENQUIRY_FORM]),
    });
  };
  return (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text weight="bold">Need help deciding?</Text>
          <Text category="b2" color="medium">{`Start a chat with ${name}`}</Text>
        </View>
        <Button
          color="tertiary"
          accessoryLeft={<SvgIcon icon="Chat" width={20} height={20} color="color-primary" />}
          onPress={openChat}
          style={styles.button}
        >
          Chat
        </Button>
      </View>
      <Divider style={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 2 },
  button: { minHeight: 40, maxWidth: 128 },
  divider: { marginVertical: 24 },
});
