import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { findLine } from '@storefront/features/cart/data/LocalCart';
import { useGetCartItem } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { CatalogView } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StoreProvider } from '@storefront/features/store/StoreProvider';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { fetchData } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { Logger } from '@storefront/shell/Logger';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InStoreColors } from './components/InStoreColors';
import { StepHeader } from './components/StepHeader';
import { LABELS } from './components/slots/copies';
import { FreeSlotForm } from './components/slots/FreeSlotForm';
import { PresetSlotForm } from './components/slots/PresetSlotForm';
import { SLOT_FORM_WIDTH, SlotSelectionScreenLoader } from './components/slots/SlotSelectionScreenLoader';
import { useFinishAdd } from './components/useFinishAdd';
import { productFacts, useCartFacts } from './cta/ctaEvents';
import { useCustomNavigation } from './cta/useCustomNavigation';
import { useGetPdpCtaNavigation } from './cta/useGetPdpCtaNavigation';
import { FetchVacationDays } from './data/appointments';
import { useGetProduct } from './data/useGetProduct';
import { useGetProductSlots } from './data/useGetProductSlots';
import { ARD_EVENTS } from './events';
import { generateSubHeaderText, getSelectedDateWithStartOfDay } from './logic/slotDates';

type Props = NativeStackScreenProps<SharedRoutes, 'SlotSelection'>;

/**
 * The choice of an appointment's time, before it is booked or enquired about, and to change it in the cart.
 */
export function SlotSelectionWrapper(props: Props) {
  const { navigation, route } = props;
  const { slug } = route.params;

  useLayoutEffect(
    () => navigation.setOptions({ title: LABELS.HEADER, headerShadowVisible: true }),
    [navigation],
  );
  return (
    <AsyncComponent fallback={SlotSelectionScreenLoader}>
      <StoreProvider slug={slug}>
        <InStoreColors slug={slug}>
          <SlotSelectionOfProduct {...props} />
        </InStoreColors>
      </StoreProvider>
    </AsyncComponent>
  );
}

function SlotSelectionOfProduct(props: Props) {
  const isCached = !!useGetProduct(props.route.params.id);
  // Products that were made for one shopper are only in the cart, not in the catalogue.
  return isCached || props.route.params.isCustom ? (
    <SlotSelectionScreen {...props} />
  ) : (
    <OfCatalogue {...props} />
  );
}

function OfCatalogue(props: Props) {
  useData(CatalogView({ storeSlug: props.route.params.slug }));
  return <SlotSelectionScreen {...props} />;
}

function SlotSelectionScreen({ navigation, route }: Props) {
  const { id, variantId: givenVariantId, isEditMode, isEnquireMode, isCustom } = route.params;
  const { value } = useTheme();
  const { storeId, slug } = useStoreInfo();
  const screen = useScreenSize();
  const isWide = screen === ScreenSize.Medium || screen === ScreenSize.Large;
  const hasNavbar = useIsNavbarVisible();
  const cached = useGetProduct(id);

  const { items } = useLocalCart(storeId);
  // Read once, as a change made here closes the screen.
  const [edited] = useState(() => (isEditMode ? findLine(items, id, givenVariantId) : undefined));
  // A link from a notice about the time names no variant.
  const variantId = givenVariantId ?? edited?.variantId;
  const booked = edited?.slot?.start ?? 0;
  const line = useGetCartItem(storeId, id, variantId);
  const product = (isEditMode && line?.item) || cached || line?.item;
  const subHeader = generateSubHeaderText(product ?? {});

  const [firstDay] = useState(() => Math.max(booked, getSelectedDateWithStartOfDay()));
  const slotData = useGetProductSlots({ storeId, productId: id, date: firstDay, custom: isCustom });

  const { action } = useGetPdpCtaNavigation({
    productId: id,
    isCustom,
    dorivNavigation: useCustomNavigation(),
  });
  const finishAdd = useFinishAdd({ productId: id, storeId, slug, product });
  const analytics = {
    category: slotData?.dateSlots ? ARD_EVENTS.FIXED_SLOTS : ARD_EVENTS.ANY_SLOT,
    context: {
      productId: id,
      ...productFacts(cached),
      isItemAvailable: product?.inStock,
      variantId,
      isEditMode,
      isEnquireMode,
      ...useCartFacts(storeId),
    },
  };

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: '',
        headerLeft: () => <StepHeader title={LABELS.HEADER} subtitle={subHeader} />,
      }),
    [navigation, subHeader],
  );

  const proceed = (start: number, selectedSlotText?: string) => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    const slot = { start };
    action({
      variantId,
      slot,
      isEditMode,
      isEnquireMode,
      callbackBeforeNavigation: () =>
        Analytics.clickEvent({ ...analytics, context: { ...analytics.context, slot, selectedSlotText } }),
      originalCallback: () => finishAdd({ variantId, slot }),
    });
  };

  const form = slotData && { slotData, selectedSlotInEpoch: booked, onProceed: proceed, analytics };
  return (
    <View style={[styles.screen, { backgroundColor: value['color-background-primary'] }]}>
      {hasNavbar && <StepHeader title={LABELS.HEADER} subtitle={subHeader} />}
      <View style={[styles.form, isWide && styles.wide]}>
        {!form ? (
          <SlotSelectionScreenLoader />
        ) : !form.slotData.duration ? null : form.slotData.dateSlots ? (
          <OnWorkdays {...form} storeId={storeId} productId={id} isCustom={isCustom} />
        ) : (
          <FreeSlotForm {...form} />
        )}
      </View>
    </View>
  );
}

type PresetProps = Omit<Parameters<typeof PresetSlotForm>[0], 'vacationDays'> & { storeId: string };

/** The form without the store's days off, if these can be loaded. */
function OnWorkdays({ storeId, ...rest }: PresetProps) {
  const [vacationDays, setVacationDays] = useState<number[]>();
  useEffect(() => {
    fetchData(FetchVacationDays({ storeId })).then(
      ({ unavailableDays = [] }) => setVacationDays(unavailableDays),
      error => {
        Logger.recordError(error);
        setVacationDays([]);
      },
    );
  }, [storeId]);
  return vacationDays ? (
    <PresetSlotForm {...rest} vacationDays={vacationDays} />
  ) : (
    <SlotSelectionScreenLoader />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { flex: 1 },
  wide: { width: SLOT_FORM_WIDTH, alignSelf: 'center' },
});
