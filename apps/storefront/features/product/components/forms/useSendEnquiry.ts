import type { AppointmentSlot } from '@storefront/features/cart/data/LocalCart';
import { useEnquiryChat } from '@storefront/features/chat/data/useEnquiryChat';
import type { ProductQuestion, ProductRecord } from '@storefront/features/store/data/CatalogView';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { setProductSelectedData } from '../../data/productSelectedData';
import { getProductDurationText } from '../../data/serviceTexts';
import { getSelectedVariants, optionsOf, variantsOf } from '../../data/variants';
import { formatDate } from '../../logic/formatDate';
import { type Answers, enquiryOf, itemFormOf } from '../../logic/productForms';

type Choice = { variantId?: string; slot?: AppointmentSlot };

/**
 * Sends an enquiry about a product to the seller. The chat delivers it as soon as there is a conversation.
 */
export function useSendEnquiry(storeId: string) {
  const { sendEnquiryMessage } = useEnquiryChat(storeId);

  return (
    product: ProductRecord,
    forms: ProductQuestion[][],
    answers: Answers[],
    { variantId, slot }: Choice,
  ) => {
    const variant = variantsOf(product).find(({ id }) => id === variantId);
    const { price, discountedPrice } = variant ?? product;
    const { value, unit = 'DAYS' } = product.productDuration ?? {};
    sendEnquiryMessage({
      ...enquiryOf(forms, answers),
      productId: product.id,
      productName: product.name,
      productImageId: getMediaAssets(product)[0],
      productDescription: product.description,
      productPrice: price ?? product.price,
      productDiscountedPrice: discountedPrice ?? product.discountedPrice,
      variantId,
      variantLabel: getSelectedVariants(
        variant && optionsOf(product).map(({ name }) => variant.optionValueMap[name] ?? ''),
      ),
      productType: product.productType,
      productSlot: formatDate(slot?.start),
      productDuration: getProductDurationText({ value, unit }),
      assetType: product.digitalAssetInfo?.extension,
    });
    // Kept for a product that the seller may offer in reply.
    setProductSelectedData(product.id, {
      slot,
      formData: itemFormOf(forms.at(-1) ?? [], answers.at(-1) ?? {}),
    });
  };
}
