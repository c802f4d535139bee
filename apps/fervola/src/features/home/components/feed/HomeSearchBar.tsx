import { SearchCta } from '@fervola/components/SearchCta';
import { COLORS } from '@fervola/design/theme/colors';
import { commonStyles } from '@fervola/design/theme/commonStyles';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { APP_BAR, SCREEN_WIDTH } from '@fervola/shell/constants';
import { SEARCH_SOURCE } from '@fervola/shell/enumerations';
import { isIOS } from '@fervola/shell/platformFlags';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useIsInFront } from '@platform/useIsInFront';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { EasyFilterShimmer } from '../../EasyFilterShimmer';
import { useSearchNavigation } from '../../useSearchNavigation';

type Props = {
  isHeaderSticky: boolean;
  showStickyFilter: boolean;
  hasListing: boolean;
  homeListingLoading: boolean;
  /** The filter bar, once it has been scrolled out of its own place. */
  children?: ReactNode;
};

const { FV_HOME } = LOG_SCREEN_NAME;

/** The home's search field. It sticks to the top, with the filters. */
export const HomeSearchBar = memo(function HomeSearchBar({
  isHeaderSticky,
  showStickyFilter,
  hasListing,
  homeListingLoading,
  children,
}: Props) {
  const { search_input_placeholder } = useUpdatedLocalization('COMMON');
  const { navigateToSearch } = useSearchNavigation({ sourceScreen: SEARCH_SOURCE.LISTING });
  const isInFront = useIsInFront();
  const [opacity] = useState(() => new Animated.Value(showStickyFilter ? 1 : 0));

  useEffect(() => logImpression(EVENTS.SEARCH_RESTRO_VIEW, { screen: FV_HOME }), []);
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: showStickyFilter ? 1 : 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [opacity, showStickyFilter]);

  const isStripOpen = showStickyFilter && hasListing;
  return (
    <View
      style={[
        styles.bar,
        (showStickyFilter || isHeaderSticky) && styles.raised,
        isIOS && isHeaderSticky && commonStyles.boxShadow3,
      ]}
    >
      <SearchCta
        isHomeSearchAnimation
        isStill={!isInFront}
        placeHolder={search_input_placeholder}
        placeHolderColor="text_High_Emphasis"
        customContainerStyle={styles.field}
        onPress={() => {
          navigateToSearch();
          logClickEvent(EVENTS.SEARCH_RESTRO_CLICK, { screen: FV_HOME });
        }}
      />
      <Animated.View style={[{ height: isStripOpen ? APP_BAR.FILTER_BOX_HEIGHT : 0, opacity }, styles.strip]}>
        {isStripOpen && (homeListingLoading ? <EasyFilterShimmer /> : children)}
      </Animated.View>
    </View>
  );
});

const { light } = COLORS;
const FIELD_HEIGHT = 52;
const FIELD_MARGIN = 10;
/** The search bar's height without the filters. */
export const SEARCH_BAR_HEIGHT = FIELD_HEIGHT + 2 * FIELD_MARGIN;

const styles = StyleSheet.create({
  bar: { width: SCREEN_WIDTH },
  raised: { elevation: 3, backgroundColor: light.background_Primary },
  field: {
    height: FIELD_HEIGHT,
    marginVertical: FIELD_MARGIN,
    borderWidth: 1,
    borderColor: light.border_Secondary,
    backgroundColor: light.text_Button_Primary,
  },
  strip: { overflow: 'hidden' },
});
