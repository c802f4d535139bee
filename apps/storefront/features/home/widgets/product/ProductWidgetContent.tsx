import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import { useShare } from '@storefront/features/store/useShare';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { type CardAnalytics, fireARDEvent, type PRODUCT_WIDGET_ARD } from './fireARDEvent';
import { getProductDetails } from './getProductDetails';
import { ProductWidgetFooterContent } from './ProductWidgetFooterContent';
import { ProductWidgetImage } from './ProductWidgetImage';
import { isLargeCard, type ProductCardRecord } from './productCardData';
import { SmallCardStoreDetails } from './SmallCardStoreDetails';
import { WidgetFooterAndCta } from './WidgetFooterAndCta';
import { WidgetHeaderAndCta } from './WidgetHeaderAndCta';

export type CardProps = {
  widgetDetails: ProductCardRecord;
  layoutWidth?: number;
  analyticsData: CardAnalytics;
  /** Called when the card is to shrink under the finger. */
  onStartAnimation: () => void;
  onStopAnimation: () => void;
  navigateToPDP: () => void;
  navigateToStore: () => void;
};

export const ProductWidgetContent = (card: CardProps) =>
  isLargeCard(card.widgetDetails) ? (
    <LargeCard {...card} />
  ) : (
    <>
      <ProductWidgetImage {...card} />
      <SmallCardStoreDetails {...card} />
      <ProductWidgetFooterContent {...card} />
    </>
  );

function LargeCard(card: CardProps) {
  const { widgetDetails, analyticsData, navigateToStore } = card;
  const { data } = widgetDetails;
  const { id = '', name, slug = '', storeId = '', storeName = '' } = data ?? {};
  const isStarSeller = useStarSeller(data?.storeBadges);
  const share = useShare({ slug, name: storeName });
  const openEnquiry = useOpenDialog(productEnquiryDialog);

  const click = (event: keyof typeof PRODUCT_WIDGET_ARD) => fireARDEvent(event, 'CLICK', analyticsData);
  const seen = (event: keyof typeof PRODUCT_WIDGET_ARD) => (isInView: boolean) =>
    isInView && fireARDEvent(event, 'IMPRESSION', analyticsData);

  return (
    <>
      <WidgetHeaderAndCta
        storeId={storeId}
        storeName={storeName}
        storeLogo={data?.storeLogo}
        storeFollowersCount={data?.storeFollowersCount}
        isStarSeller={isStarSeller}
        isStoreFollowed={data?.isStoreFollowed}
        navigateToStore={navigateToStore}
        onPressFollow={() => click('WIDGET_FOLLOW_CTA')}
        onStoreImpression={seen('WIDGET_STORE_NAME')}
      />
      <ProductWidgetImage {...card} />
      <WidgetFooterAndCta
        detailsComponent={<ProductWidgetFooterContent {...card} />}
        onPressChat={() => {
          click('WIDGET_CHAT_CTA');
          if (data) openEnquiry({ productId: id, storeId, productDetails: getProductDetails(data) });
        }}
        onPressShare={() => {
          click('WIDGET_SHARE_CTA');
          if (id && name) share({ product: { id } });
        }}
        onChatImpression={seen('WIDGET_CHAT_CTA')}
        onShareImpression={seen('WIDGET_SHARE_CTA')}
      />
    </>
  );
}
