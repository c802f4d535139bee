import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useCreateChatConversation } from '@storefront/features/chat/data/useCreateChatConversation';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import type { ProductQuestion, ProductRecord } from '@storefront/features/store/data/CatalogView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { readProductSelectedData, setProductSelectedData } from '../../data/productSelectedData';
import { getProductDurationText } from '../../data/serviceTexts';
import { getSelectedVariants, optionsOf, variantsOf, variantWithId } from '../../data/variants';
import { formatDate } from '../../logic/formatDate';
import { type Answers, enquiryOf, itemFormOf } from '../../logic/productForms';

/** Writes to the seller about a product. The chat sends it as soon as there is a conversation. */
export function useSendEnquiry(storeId: string) {
  useCreateChatConversation({ storeId, ignoreCache: true });

  return (product: ProductRecord, forms: ProductQuestion[][], answers: Answers[], variantId?: string) => {
    const variant = variantWithId(variantsOf(product), variantId);
    const { price, discountedPrice } = variant ?? product;
    const { value, unit = 'DAYS' } = product.productDuration ?? {};
    const { id: messageId } = queueMessage(storeId, {
      type: CustomMessageTypes.PRODUCT_ENQUIRE,
      payload: {
        ...enquiryOf(forms, answers),
        storeId,
        productId: product.id,
        productName: product.name,
        productImageId: getMediaAssets(product)[0],
        productDescription: product.description,
        productPrice: price ?? product.price,
        productDiscountedPrice: discountedPrice ?? product.discountedPrice,
        variantId,
        variantLabel: getSelectedVariants(
          optionsOf(product).map(({ name }) => variant?.optionValueMap[name] ?? ''),
        ),
        productType: product.productType,
        productSlot: formatDate(readProductSelectedData().slot?.start),
        productDuration: getProductDurationText({ value, unit }),
        assetType: product.digitalAssetInfo?.extension,
      },
    });
    Analytics.clickEvent({
      category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
      label: `productId: ${product.id}`,
      context: `messageId: ${messageId}, initiatedBy: customer`,
    });
    // For a product that the seller offers in reply.
    setProductSelectedData({ formData: itemFormOf(forms.at(-1) ?? [], answers.at(-1) ?? {}) });
  };
}
