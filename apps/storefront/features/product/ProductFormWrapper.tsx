import { useOnMount } from '@platform/useOnMount';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { FAQHelpPlaceholder } from '@storefront/features/account/FAQHelpPlaceholder';
import { findLine } from '@storefront/features/cart/data/LocalCart';
import { useGetCartItem } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { CatalogView } from '@storefront/features/store/data/CatalogView';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useData } from '@storefront/shell/dataCache/useData';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FORM_CTA, FORM_SEPARATOR_TEXT, HEADER_TEXT } from './components/forms/copies';
import { DynamicMultipleForms } from './components/forms/DynamicMultipleForms';
import { useSendEnquiry } from './components/forms/useSendEnquiry';
import { InStoreColors } from './components/InStoreColors';
import { StepHeader } from './components/StepHeader';
import { useFinishAdd } from './components/useFinishAdd';
import { useCartFacts } from './cta/ctaEvents';
import { useGetProduct } from './data/useGetProduct';
import { ARD_EVENTS } from './events';
import { type Answers, formsOf, itemFormOf } from './logic/productForms';

type Props = NativeStackScreenProps<SharedRoutes, 'ProductForms'>;

/**
 * The seller's questions before a product is added to the cart or enquired about, and later the answers to
 * them.
 */
export function ProductFormWrapper(props: Props) {
  const { navigation, route } = props;
  const { id, slug, storeId, variantId, formData } = route.params;
  const product = useGetProduct(id);
  const line = useGetCartItem(storeId, id, variantId);
  // Products that were made for one shopper are only in the cart, not in the catalogue.
  const isKnown = !!product || !!formData || !!line?.item.form || !!line?.metadata?.custom;

  useLayoutEffect(
    () => navigation.setOptions({ title: HEADER_TEXT, headerShadowVisible: true }),
    [navigation],
  );
  return (
    <AsyncComponent fallback={FAQHelpPlaceholder}>
      <InStoreColors slug={slug}>
        {isKnown ? <ProductForm {...props} /> : <OfCatalogue {...props} slug={slug} />}
      </InStoreColors>
    </AsyncComponent>
  );
}

/** Loads the store's catalogue when the product isn't cached. */
function OfCatalogue({ slug, ...rest }: Props & { slug: string }) {
  useData(CatalogView({ storeSlug: slug }));
  return <ProductForm {...rest} />;
}

function ProductForm({ navigation, route }: Props) {
  const { value } = useTheme();
  const { id, slug, storeId, slot, isEditMode, isEnquireMode = false, formData } = route.params;
  const cached = useGetProduct(id);
  const ownLine = findLine(useLocalCart(storeId).items, id, route.params.variantId);
  const variantId = route.params.variantId ?? (isEditMode ? ownLine?.variantId : undefined);
  const sentLine = useGetCartItem(storeId, id, variantId);
  const product = cached ?? sentLine?.item;
  // The answers that the server has; a new one reaches it a moment later.
  const sentForm = sentLine?.itemForm;
  const itemForm = ownLine?.itemForm ?? sentForm;
  const forms = formsOf({ product, itemForm, sentForm, formData, isEditMode, isEnquireMode });
  const cart = useCartFacts(storeId);
  const sendEnquiry = useSendEnquiry(storeId);
  const finishAdd = useFinishAdd({ productId: id, storeId, slug, product });

  const event = {
    category: ARD_EVENTS.FORM,
    context: {
      productId: id,
      variantId,
      productType: product?.productType,
      price: product?.price,
      discountedPrice: product?.discountedPrice,
      isRecommended: cached?.badges.includes('Recommended'),
      isItemAvailable: product?.inStock,
      isFormPresent: true,
      isEnquiryFormPresent: isEnquireMode,
      isEditMode,
      isEnquireMode,
      ...cart,
    },
  };
  useOnMount(() => Analytics.impressionEvent(event));

  const submit = (answers: Answers[]) => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    Analytics.clickEvent(event);
    if (isEnquireMode) {
      if (cached) sendEnquiry(cached, forms, answers, { variantId, slot });
      return navigation.replace('ChatConversation', { storeId });
    }
    finishAdd({ variantId, slot, itemForm: itemFormOf(forms.at(-1) ?? [], answers.at(-1) ?? {}) });
  };

  return (
    <View style={[styles.screen, { backgroundColor: value['color-background-secondary'] }]}>
      {useIsNavbarVisible() && <StepHeader title={HEADER_TEXT} />}
      <DynamicMultipleForms
        forms={forms}
        submitButtonText={isEnquireMode ? FORM_CTA.SUBMIT_QUERY : FORM_CTA.PROCEED_TO_CART}
        FormSeparator={
          <View style={[styles.separator, { backgroundColor: value['color-basic-5'] }]}>
            <Text category="b2" weight="bold">
              {FORM_SEPARATOR_TEXT}
            </Text>
          </View>
        }
        disabled={isEnquireMode ? !cached : !product}
        readonly={isEditMode === false}
        onSubmitForms={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, separator: { padding: 16 } });
