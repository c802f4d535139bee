import { useNavigation } from '@react-navigation/native';
import { getProductMainImageUrl } from '@storefront/features/product/data/getProductMainImageUrl';
import { useGetProduct } from '@storefront/features/product/data/useGetProduct';
import { getSelectedVariants, optionsOf } from '@storefront/features/product/data/variants';
import type { ProductVariant } from '@storefront/features/store/data/CatalogView';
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
import { useEnquiryChat } from './data/useEnquiryChat';
import { type EnquiredProduct, useEnquiryModalHandler } from './data/useEnquiryModalHandler';
import { CHAT_EVENTS } from './events';

/** The sheet that asks a seller about a product, for whoever opens it through `useEnquiryModalHandler`. */
export function ProductEnquiryProvider() {
  const [isOpen, productId, , handle, storeId, productDetails, selectedVariant] = useEnquiryModalHandler();
  const product = useGetProduct(productId) ?? productDetails;
  if (!isOpen || !storeId || !product) return null;
  return (
    <EnquiryDialog
      key={productId}
      {...{ product, productId, storeId, selectedVariant }}
      closeModal={() => handle({ open: false })}
    />
  );
}

type Props = {
  product: EnquiredProduct;
  productId: string;
  storeId: string;
  selectedVariant?: ProductVariant;
  closeModal: () => void;
};

function EnquiryDialog({ product, productId, storeId, selectedVariant, closeModal }: Props) {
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
    closeModal();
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
