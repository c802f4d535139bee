import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingDealCard } from '../cards/BookingDealCard';
import type { CatalogSelection, ModifyDealValue } from '../cards/logic/prepaidDeal';
import type { CatalogWidgetOf } from './logic/catalogWidget';

type Props = {
  data: CatalogWidgetOf<'CatalogListing'>['data'];
  restaurantId: string;
  selectedDeals: CatalogSelection;
  screenName: string;
  modifyDealValue: ModifyDealValue;
};

/** The vouchers of a restaurant, by occasion. */
export const CatalogListingSections = ({ data, selectedDeals, ...card }: Props) => (
  <View style={styles.list}>
    {data?.sectionListing?.map((section, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two sections may bear the same title.
      <View key={place}>
        <View style={styles.header}>
          <Text variant="header_H4_Black" accessibilityRole="header" style={styles.title}>
            {section?.title}
          </Text>
          <View style={styles.rule} />
        </View>
        {section?.data?.map(
          (deal, index) =>
            deal && (
              <Fragment key={deal.offerId ?? index}>
                <BookingDealCard
                  {...card}
                  data={deal}
                  index={index}
                  currentTicketState={selectedDeals}
                  moreDetailChipStyle={styles.chip}
                />
                <View style={styles.divider} />
              </Fragment>
            ),
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // Keeps the last voucher clear of the footer.
  list: { marginBottom: 100 },
  header: { marginTop: 24, marginHorizontal: 16, gap: 6 },
  title: { fontSize: 18, fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK },
  rule: { width: 40, height: 1, backgroundColor: COLORS.light.text_High_Emphasis },
  chip: { marginBottom: 0 },
  divider: { height: 1, marginTop: 16, marginHorizontal: 16, backgroundColor: COLORS.light.divider },
});
