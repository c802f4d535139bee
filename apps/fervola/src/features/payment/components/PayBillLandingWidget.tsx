import { ImageHeader } from '@fervola/components/ImageHeader';
import { SearchCta } from '@fervola/components/SearchCta';
import { COLORS } from '@fervola/design/theme/colors';
import { DealsInfoWidget } from '@fervola/features/home/DealsInfoWidget';
import type { PayBillLandingQuery } from '@fervola/graphql/generated/payBillLanding';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { isIOS } from '@fervola/shell/platformFlags';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AreYouHereList, type PickRestaurant } from './AreYouHereList';

type Widget = NonNullable<NonNullable<NonNullable<PayBillLandingQuery['payBillLanding']>['data']>[number]>;
type Props<Card = Widget> = { widget: Card; index: number; handlePayBillPress: PickRestaurant };
type Renderers = {
  [Type in Widget['__typename']]: (props: Props<Extract<Widget, { __typename: Type }>>) => ReactNode;
};

const { PAYBILL_LANDING } = LOG_SCREEN_NAME;

const RENDERERS: Renderers = {
  SearchBar({ widget: { data } }) {
    const search = (
      <View style={styles.search}>
        <SearchCta
          screenName={PAYBILL_LANDING}
          placeHolder={data?.placeholder ?? ''}
          ctaLink={data?.cta?.link ?? ''}
        />
      </View>
    );
    return data?.hasCustomStyle ? <View style={styles.section}>{search}</View> : search;
  },
  GridWidget_ImageInfoLayoutCard: ({ widget: { data } }) =>
    data?.data?.length ? (
      <ImageHeader
        title={data.header?.title}
        imageId={data.data[0]?.imageId}
        containerStyle={[styles.header, !!data.header?.title && styles.titled]}
      />
    ) : null,
  DealsInfo: ({ widget: { data } }) => <BookedDeals data={data} />,
  GridWidget_NearByMervanYelvoRestaurants: ({ widget: { data }, index, handlePayBillPress }) => (
    <AreYouHereList
      testID="nearByRestaurantsID"
      headerText={data?.header?.title ?? ''}
      restaurantData={data?.restaurants?.filter(restaurant => restaurant !== null) ?? []}
      handlePress={handlePayBillPress}
      widgetPos={index}
    />
  ),
};

function BookedDeals({ data }: Pick<ComponentProps<typeof DealsInfoWidget>, 'data'>) {
  // Reported each time that it is drawn, as for the restaurants below.
  useEffect(() => {
    if (AppGlobals.isFervolaLiteMode) logNRCustomFervolaEvent(PAYBILL_LANDING, LITE_MODE_EVENTS.DEAL_CARD);
  });
  return <DealsInfoWidget data={data} sourceScreen={PAYBILL_LANDING} customStyle={styles.deals} />;
}

/** Draws one part of the page; nothing for a kind that this version doesn't know. */
export function PayBillLandingWidget(props: Props) {
  const render = RENDERERS[props.widget.__typename] as ((row: Props) => ReactNode) | undefined;
  return render?.(props) ?? null;
}

const { background_Primary, border_Secondary, primary_Sub } = COLORS.light;

/** How far the search section reaches into the header. */
const OVERLAP = isIOS ? 70 : 50;

const styles = StyleSheet.create({
  header: { minHeight: 160, backgroundColor: primary_Sub },
  titled: { paddingBottom: OVERLAP + 16 },
  section: {
    marginTop: -OVERLAP,
    paddingTop: 12,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: background_Primary,
  },
  deals: { marginTop: 30 },
  search: {
    margin: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
});
