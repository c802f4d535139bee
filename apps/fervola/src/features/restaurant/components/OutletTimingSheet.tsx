import { Text } from '@fervola/design/text/Text';
import { StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';

type Props = { data: PageWidgetOf<'TimingLocationMenuDetail'>['outletTiming'] };

/** The opening hours of every day. */
export const OutletTimingSheet = ({ data }: Props) => (
  <View testID="bottomSheetTimingMain" style={styles.sheet}>
    <Text
      testID="bottomSheetTimingTitle"
      variant="allCaps_AC1"
      accessibilityRole="header"
      style={styles.title}
    >
      {data?.title}
    </Text>
    <View testID="bottomSheetTimingList" style={styles.days}>
      {data?.infoList?.map(
        info =>
          info && (
            <View key={info.title}>
              <Text testID="bottomSheetTimingListTitle" variant="body_B2_Bold">
                {info.title}
              </Text>
              <Text testID="bottomSheetTimingListSubTitle" variant="body_B2_Reg" color="text_Med_Emphasis">
                {info.subtitle}
              </Text>
            </View>
          ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingBottom: 16 },
  // Leaves room for the close button.
  title: { width: '50%', marginTop: -20 },
  days: { gap: 12, marginTop: 16 },
});
