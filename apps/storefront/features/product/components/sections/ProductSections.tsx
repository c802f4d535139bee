import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Coupons } from './Coupons';
import { DeliveryInfo } from './DeliveryInfo';
import { HowItWorks } from './HowItWorks';
import { KeyHighlights } from './KeyHighlights';
import { OrderAndDelivery } from './OrderAndDelivery';
import { OtherRecommendedProducts } from './OtherRecommendedProducts';
import { ProductChat } from './ProductChat';
import { ProductDescription } from './ProductDescription';
import { ProductShare } from './ProductShare';
import { ReturnPolicy } from './ReturnPolicy';
import { StoreDetails } from './StoreDetails';

type Props = {
  product: ProductRecord;
  recommendedProductIds: string[];
  onRecommendedProductPress: (productId: string) => void;
};

type ColumnProps = Props & { selectedVariant: ProductVariant | null; goToShop: () => void };

const isPhysical = ({ productType = 'PHYSICAL' }: ProductRecord) => productType === 'PHYSICAL';

/** The sections below the price. On a large screen some of them are in the `SectionBand`. */
export function ProductSections({
  product,
  selectedVariant,
  recommendedProductIds,
  onRecommendedProductPress,
  goToShop,
}: ColumnProps) {
  const { id } = product;
  const { deliveryInfoViewEnabled } = useStoreInfo();
  const isLarge = useScreenSize() === ScreenSize.Large;
  const isParcel = isPhysical(product);
  return (
    <>
      <Coupons productId={id} />
      <KeyHighlights keyDetails={product.keyDetails} productId={id} />
      {!isParcel && <HowItWorks product={product} />}
      {!isLarge && <ProductDescription product={product} />}
      {isParcel && (deliveryInfoViewEnabled ? <DeliveryInfo productId={id} /> : <OrderAndDelivery />)}
      {!isLarge && isParcel && <ReturnPolicy productId={id} />}
      {!isLarge && (
        <OtherRecommendedProducts
          productIds={recommendedProductIds}
          onProductPress={onRecommendedProductPress}
        />
      )}
      {!isLarge && <ProductChat product={product} selectedVariant={selectedVariant} />}
      {!isPlatform('web') && <ProductShare product={product} />}
      <StoreDetails productId={id} isPhysical={isParcel} goToShop={goToShop} />
    </>
  );
}

/** Sections below the photos and details of a large screen, each only if it has content. */
export function SectionBand({ product, recommendedProductIds, onRecommendedProductPress }: Props) {
  const { settings } = useStoreInfo();
  const isLarge = useScreenSize() === ScreenSize.Large;
  if (!isLarge) return null;
  const sections = {
    description: product.description?.trim() && <ProductDescription product={product} />,
    returns: settings.returnPolicy && isPhysical(product) && <ReturnPolicy productId={product.id} />,
    recommended: recommendedProductIds.length > 0 && (
      <OtherRecommendedProducts
        productIds={recommendedProductIds}
        onProductPress={onRecommendedProductPress}
      />
    ),
  };
  return Object.entries(sections)
    .filter(([, section]) => section)
    .map(([name, section]) => (
      <Fragment key={name}>
        <Divider style={styles.divider} />
        {section}
      </Fragment>
    ));
}

const styles = StyleSheet.create({ divider: { marginVertical: 20 } });
