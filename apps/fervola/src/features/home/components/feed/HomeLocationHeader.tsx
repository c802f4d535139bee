import { AppBar } from '@fervola/components/AppBar';
import { IconButton } from '@fervola/components/IconButton';
import { Icon, IconType } from '@fervola/design/Icon';
import {
  LocationArrow,
  LocationFamilyFriends,
  LocationHome,
  LocationWork,
  Profile,
} from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { THEME } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { LINKING_URL } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { unMountActivity } from '@fervola/shell/host/hostBridge';
import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { isAndroid } from '@fervola/shell/platformFlags';
import { useOnMount } from '@platform/useOnMount';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Words = string | null;

export type HomeTheme = { theme?: Words; accountIcon?: Words; backgroundImage?: Words };

export type MembershipCta = {
  iconImage?: Words;
  text?: Words;
  cta?: { link?: Words } | null;
  darkMode?: { iconImage?: Words } | null;
};

type Props = {
  location: Partial<HostLocation> & { tags?: string };
  hideBackButton: boolean;
  brenzoYelvoCta?: MembershipCta | null;
  theme?: HomeTheme | null;
};

const PLACE_ICONS: Partial<Record<string, typeof LocationArrow>> = {
  'Friends and Family': LocationFamilyFriends,
  'Friends And Family': LocationFamilyFriends,
  Home: LocationHome,
  Work: LocationWork,
};
const MEMBERSHIP: Partial<Record<string, string>> = {
  YELVO: 'active-yelvo',
  BUY: 'never-yelvo',
  TRY: 'never-yelvo',
  RENEW: 'expired-yelvo',
};
const { FV_HOME } = LOG_SCREEN_NAME;

/** The diner's location, the membership and the account. */
export const HomeLocationHeader = memo(function HomeLocationHeader({
  location,
  hideBackButton,
  brenzoYelvoCta,
  theme,
}: Props) {
  const isDark = theme?.theme === THEME.dark;
  const color = isDark ? COLORS.custom.light_text_highest_emphasis : 'text_High_Emphasis';
  const PlaceIcon = PLACE_ICONS[location.tags ?? ''] ?? LocationArrow;
  const state = brenzoYelvoCta?.text ?? '';
  const pill = { screen: FV_HOME, context: MEMBERSHIP[state] ?? state };

  useOnMount(() => {
    if (brenzoYelvoCta) logImpression(EVENTS.MEMBERSHIP_PILL(state), pill);
  });

  function changeLocation() {
    handleNavigation(LINKING_URL.dovezuZavozoLocation);
    logClickEvent(EVENTS.CURRENT_LOCATION_CLICK, { screen: FV_HOME });
  }

  return (
    <AppBar
      parentContainerStyle={styles.bar}
      leftComponent={
        <View style={styles.start}>
          {!hideBackButton && (
            <IconButton
              type={IconType.arrowBack}
              size={20}
              fillColor={isDark ? 'background_Primary' : 'text_Highest_Emphasis'}
              accessibilityLabel="Back"
              testID="home_header_back"
              handlePress={() => {
                unMountActivity();
                logClickEvent(EVENTS.BACK_CLICK, { screen: FV_HOME });
              }}
              customStyle={styles.back}
            />
          )}
          <Pressable
            testID="homeHeaderHandler"
            accessibilityRole="button"
            accessibilityLabel={`Change location, ${location.areaName ?? ''}`}
            onPress={changeLocation}
            style={styles.address}
          >
            <View style={styles.area}>
              <PlaceIcon />
              <Text variant="header_H5" color={color} numberOfLines={1} style={styles.areaName}>
                {location.areaName}
              </Text>
              <Icon
                type={IconType.chevronDown}
                size={12}
                fillColor={isDark ? 'background_Primary' : 'text_Med_Emphasis'}
              />
            </View>
            <Text variant="body_B3_Reg" color={color} numberOfLines={1} style={styles.full}>
              {location.displayableName}
            </Text>
          </Pressable>
        </View>
      }
      centerComponent={<View />}
      rightComponent={
        <View style={styles.end}>
          {brenzoYelvoCta && (
            <Pressable
              testID="brenzoYelvoClickHandler"
              accessibilityRole="button"
              accessibilityLabel="Membership"
              onPress={() => {
                handleNavigation(brenzoYelvoCta.cta?.link);
                logClickEvent(EVENTS.MEMBERSHIP_PILL(state), pill);
              }}
            >
              <ImageWithLoader
                imageUrl={formatCloudinaryUrl(
                  isDark ? brenzoYelvoCta.darkMode?.iconImage : brenzoYelvoCta.iconImage,
                  68,
                )}
                width={70}
                height={46}
                resizeMode="contain"
                containerStyle={styles.pill}
              />
            </Pressable>
          )}
          <Pressable
            testID="accountHandler"
            accessibilityRole="button"
            accessibilityLabel="Account"
            onPress={() => handleNavigation(LINKING_URL.brenzoAccounts)}
            style={styles.account}
          >
            {theme?.accountIcon ? (
              <ImageWithLoader
                imageUrl={formatCloudinaryUrl(theme.accountIcon, 32)}
                width={32}
                height={32}
                resizeMode="contain"
              />
            ) : (
              <Profile />
            )}
          </Pressable>
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  bar: { height: 64, paddingVertical: 13, justifyContent: 'space-between' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: 12 },
  address: { flex: 1 },
  area: { flexDirection: 'row', alignItems: 'center', marginRight: 8 },
  areaName: { flexShrink: 1, marginHorizontal: 5, lineHeight: 24 },
  full: { marginBottom: 2, marginRight: 10 },
  end: { flexDirection: 'row', paddingLeft: isAndroid ? 15 : 10 },
  pill: { marginRight: 5, marginTop: -4 },
  account: { marginTop: 4 },
});
