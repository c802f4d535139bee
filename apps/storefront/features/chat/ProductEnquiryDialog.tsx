import { useNavigation } from '@react-navigation/native';
import { getProductMainImageUrl } from '@storefront/features/product/data/getProductMainImageUrl';
import { useGetProduct } from '@storefront/features/product/data/useGetProduct';
import { getSelectedVariants, optionsOf } from '@storefront/features/product/data/variants';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ModalBody } from './components/enquiry/ModalBody';
import { ENQUIRY_COPIES } from './copies';
import type { ProductEnquiryRequest } from './data/productEnquiryDialog';
import { useEnquiryChat } from './data/useEnquiryChat';
import { CHAT_EVENTS } from './events';

type Props = ProductEnquiryRequest & { close: () => void };

export function ProductEnquiryDialog({ productDetails, ...props }: Props) {
  const product = useGetProduct(props.productId) ?? productDetails;
  return props.storeId && product ? <Sheet {...props} product={product} /> : null;
}

type SheetProps = Omit<Props, 'productDetails'> & {
  product: NonNullable<ProductEnquiryRequest['productDetails']>;
};

function Sheet({ product, productId, storeId, selectedVariant, close: closeDialog }: SheetProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isDesktop = useIsDesktop();
  const [showToast] = useToast();
  const { sendEnquiryMessage, blockedInfo } = useEnquiryChat(storeId);
  const values =
    selectedVariant && optionsOf(product).map(({ name }) => selectedVariant.optionValueMap[name]);
  const variantText = values?.length ? getSelectedVariants(values.map(value => value ?? '')) : undefined;

  useEffect(
    () => Analytics.impressionEvent({ category: CHAT_EVENTS.ENQUIRY, label: productId }),
    [productId],
  );

  const close = () => {
    Analytics.impressionEvent({ category: CHAT_EVENTS.ENQUIRY_CLOSED, label: productId });
    closeDialog();
  };
  const send = (text: string) => {
    const enquiry = {
      text,
      productId: product.id,
      productName: product.name,
      productImageId: getMediaAssets(product)[0],
      productDescription: product.description,
      productPrice: product.price,
      productDiscountedPrice: product.discountedPrice,
      variantId: selectedVariant?.id,
      variantLabel: variantText,
    };
    sendEnquiryMessage(enquiry, () => showToast(ENQUIRY_COPIES.SENT));
    if (!isDesktop) navigation.navigate('ChatConversation', { storeId });
  };
  return (
    <BottomSheet open onClose={close} style={isDesktop && styles.desktop}>
      <ModalBody
        imageUrl={getProductMainImageUrl(product, { width: 40, height: 40 }, true)}
        queryText={product.price ? ENQUIRY_COPIES.ADD_QUERY : ENQUIRY_COPIES.REQUEST_PRICE}
        name={product.name}
        variantText={variantText}
        blockedInfo={blockedInfo}
        closeModal={close}
        onSendMessage={send}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ desktop: { width: 380 } });
