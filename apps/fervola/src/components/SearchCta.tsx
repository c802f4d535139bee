import { SearchIcon, SvgIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { SearchTicker } from './SearchTicker';

type Props = {
  screenName?: string;
  ctaLink?: string | null;
  /** For a bar without a link. */
  onPress?: () => void;
  placeHolder?: string | null;
  placeHolderColor?: string;
  isHomeSearchAnimation?: boolean;
  /** The button is out of sight, so its animation rests. */
  isStill?: boolean;
  searchOpacity?: number;
  customContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Looks like a search field, and leads to one. */
export function SearchCta({
  screenName,
  ctaLink,
  onPress,
  placeHolder,
  placeHolderColor = 'text_Med_Emphasis',
  isHomeSearchAnimation = false,
  isStill,
  searchOpacity = 1,
  customContainerStyle,
  textStyle,
}: Props) {
  function press() {
    if (!ctaLink) return onPress?.();
    handleNavigation(ctaLink);
    const log = screenName === LOG_SCREEN_NAME.PAYBILL_LANDING ? setNetworkStrengthEvents : logClickEvent;
    log(EVENTS.SEARCH_RESTRO_CLICK, { screen: screenName ?? '' });
  }

  return (
    <Pressable
      testID="searchBarTestID"
      accessibilityRole="button"
      accessibilityLabel={placeHolder || 'Search'}
      onPress={press}
      style={[styles.bar, customContainerStyle]}
    >
      {isHomeSearchAnimation ? (
        <SearchTicker placeHolderColor={placeHolderColor} isStill={isStill} />
      ) : (
        !!placeHolder && (
          <Text
            testID="search-tab"
            variant="body_B1_Reg"
            color={placeHolderColor}
            numberOfLines={1}
            style={[styles.placeholder, textStyle]}
          >
            {placeHolder}
          </Text>
        )
      )}
      <SvgIcon Icon={SearchIcon} style={{ opacity: searchOpacity }} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 10,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: COLORS.light.background_Secondary,
  },
  placeholder: { flex: 1 },
});
