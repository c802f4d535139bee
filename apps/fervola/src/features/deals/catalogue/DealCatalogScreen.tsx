import { AdditionalOffersCarousel } from '@fervola/components/AdditionalOffersCarousel';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { IconButton } from '@fervola/components/IconButton';
import { SmartList } from '@fervola/components/SmartList';
import { showOfferDetails } from '@fervola/components/showOfferDetails';
import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { RestaurantShortInfoCard } from '@fervola/features/restaurant/RestaurantShortInfoCard';
import { useDealCatalogQuery } from '@fervola/graphql/generated/dealCatalog';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FETCH_POLICY, FONT_CONSTANTS } from '@fervola/shell/constants';
import { OfferTypes } from '@fervola/shell/enumerations';
import { toggleBottomBar } from '@fervola/shell/host/hostBridge';
import { goBack } from '@fervola/shell/navigation';
import { showToast } from '@fervola/shell/toast';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogSelection, ModifyDealValue } from '../cards/logic/prepaidDeal';
import { ABOVE_PANEL } from '../cards/SlidingPanel';
import { CatalogListingSections } from './CatalogListingSections';
import { CatalogProceedFooter } from './CatalogProceedFooter';
import { DealCatalogShimmer } from './DealCatalogShimmer';
import { changeOf } from './logic/catalogSelection';
import type { CatalogWidget } from './logic/catalogWidget';

type Props = { route: { params?: { restaurantId?: string } } };

const { DEAL_CATALOG, PREPAID_DEAL_SELECTION } = LOG_SCREEN_NAME;
const { background_grey } = COLORS.custom;

/** The dining vouchers of a restaurant, to buy ahead. */
export function DealCatalogScreen({ route: { params = {} } }: Props) {
  const { restaurantId = '' } = params;
  const texts = useUpdatedLocalization('CATALOG_LISTING');
  const [selectedDeals, setSelectedDeals] = useState<CatalogSelection>({});
  const { data, loading, error, refetch } = useDealCatalogQuery({
    variables: { restaurantId },
    fetchPolicy: FETCH_POLICY,
    notifyOnNetworkStatusChange: true,
  });
  usePageLoadLogging(DEAL_CATALOG, data, error);
  useEffect(() => toggleBottomBar(false), []);

  const modifyDealValue: ModifyDealValue = (...change) => {
    if (!Object.keys(selectedDeals).length) showToast(texts.DEAL_SELECTION_ERROR, 'warning', ABOVE_PANEL);
    const changed = changeOf(selectedDeals, ...change);
    setSelectedDeals(newest => ({ ...newest, ...changed }));
  };

  function drawWidget(widget: CatalogWidget) {
    switch (widget.__typename) {
      case 'RestaurantShortInfo':
        return (
          widget.data && (
            <RestaurantShortInfoCard
              data={widget.data}
              restaurantId={restaurantId}
              hideFav
              hideLocality
              backgroundColor={background_grey}
            />
          )
        );
      case 'PaymentOffersInfo':
        return (
          <View style={styles.offers}>
            <AdditionalOffersCarousel
              widgetData={widget.data?.offers}
              cardType={OfferTypes.customerOffers}
              restaurantId={restaurantId}
              sourceScreen={DEAL_CATALOG}
              offersAutoScroll
              showOfferDetails={showOfferDetails}
            />
          </View>
        );
      case 'CatalogListing':
        return (
          <CatalogListingSections
            data={widget.data}
            restaurantId={restaurantId}
            selectedDeals={selectedDeals}
            screenName={PREPAID_DEAL_SELECTION}
            modifyDealValue={modifyDealValue}
          />
        );
      default:
        return null;
    }
  }

  const widgets = data?.dealCatalog?.data?.filter(widget => widget !== null);
  if (error || (!loading && !widgets?.length)) {
    return <ErrorComponent hasBackButton handleClick={() => refetch().catch(() => {})} />;
  }

  const action = widgets?.find(widget => widget.__typename === 'ActionWidget');
  return (
    <FvPageWrapper
      safeAreaEdges={['bottom']}
      showStatusBar
      statusBarBackgroundColor={background_grey}
      showAppBar
      appBarProps={{
        leftComponent: <DealCatalogHeader title={texts.prepaidDeals} onBackButtonPress={goBack} />,
        parentContainerStyle: styles.bar,
      }}
    >
      {loading ? (
        <DealCatalogShimmer />
      ) : (
        <SmartList
          dataList={widgets}
          dependencies={[selectedDeals]}
          renderItem={({ item }) => drawWidget(item)}
        />
      )}
      {!loading && action && (
        <CatalogProceedFooter
          payCta={action.data}
          currentTickets={selectedDeals}
          restaurantId={restaurantId}
        />
      )}
    </FvPageWrapper>
  );
}

const DealCatalogHeader = (props: { title: string; onBackButtonPress: () => void }) => (
  <View style={styles.header}>
    <IconButton
      type={IconType.arrowBack}
      size={20}
      accessibilityLabel="Back"
      handlePress={() => props.onBackButtonPress()}
    />
    <Text variant="header_H4_Black" accessibilityRole="header" style={styles.title}>
      {props.title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: background_grey },
  offers: { marginLeft: 16 },
  title: { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
