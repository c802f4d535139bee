import { ButtonChip } from '@fervola/design/controls/ButtonChip';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { STORAGE_CONSTANTS } from '@fervola/graphql/deviceStorage';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { CONFIG_ASSETS } from '@fervola/shell/constants';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsyncStorage } from '../data/useAsyncStorage';
import type { RecentSearch } from '../logic/recentSearches';
import { searchIds } from '../logic/searchIds';

type Props = { handleRecentSearch: (search: RecentSearch) => void };

const { SEARCH_LANDING } = LOG_SCREEN_NAME;

/** The diner's last searches, each of which a tap repeats. */
export const RecentSearches = memo(function RecentSearches({ handleRecentSearch }: Props) {
  const { recent_search_title } = useUpdatedLocalization('SEARCH.PreSearch');
  const { state: recentSearches } = useAsyncStorage(STORAGE_CONSTANTS.RECENT_SEARCH_STORAGE_STRING);

  useEffect(() => {
    if (!recentSearches.length) return;
    const context = convertJsonToString({ recentSearches, ...searchIds() });
    logImpression(EVENTS.RECENT_SEARCH_IMPRESSION, { screen: SEARCH_LANDING, context });
  }, [recentSearches]);

  function pick(search: RecentSearch, index: number) {
    handleRecentSearch(search);
    const { label, type, id } = search;
    const analyticsContext = type === SEARCH_RESULT_TYPE.RESTAURANT ? id : label;
    const context = convertJsonToString({ analyticsContext, ...searchIds() });
    logClickEvent(EVENTS.RECENT_SEARCH_CLICK, {
      screen: SEARCH_LANDING,
      position: getPosition(index),
      context,
    });
  }

  if (!recentSearches.length) return null;
  return (
    <View testID="recentSerch" style={styles.block}>
      <Text variant="header_H5" color="text_High_Emphasis" accessibilityRole="header">
        {recent_search_title}
      </Text>
      <View style={styles.chips}>
        {recentSearches.map((search, index) => (
          <ButtonChip
            // biome-ignore lint/suspicious/noArrayIndexKey: two searches may share a name or an id.
            key={index}
            label={search.label}
            textColor="text_Med_Emphasis"
            leftIcon={<StaticImage imageSrc={{ uri: RECENT_ICON }} imageStyle={styles.icon} />}
            containerStyle={styles.chip}
            onPress={() => pick(search, index)}
          />
        ))}
      </View>
    </View>
  );
});

const ICON = 16;
const RECENT_ICON = formatCloudinaryUrl(CONFIG_ASSETS.RECENT_SEARCH, ICON);

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, backgroundColor: COLORS.light.background_Primary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%', marginHorizontal: 0 },
  icon: { width: ICON, height: ICON },
});
