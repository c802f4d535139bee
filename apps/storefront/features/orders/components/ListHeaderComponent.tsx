import { useNavigation } from '@react-navigation/native';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ACCOUNT_COPIES } from '../copies';
import { ANALYTICS_COPIES } from '../events';
import { BackgroundTheme } from './BackgroundTheme';
import { HeaderLeft } from './HeaderLeft';
import { useHeadInset } from './useHeadInset';

const {
  PROFILE_CARD,
  PROFILE_CARD_LOVED_DORIV_CTA,
  PROFILE_CARD_SAVED_ADDRESSED_CTA,
  HELP_AND_SUPPORT_CTA,
  ABANDONED_CART_BTN,
} = ANALYTICS_COPIES;

const isWeb = isPlatform('web');

/** The shopper's name, and links to the rest of the account. */
export function ListHeaderComponent() {
  const navigation = useNavigation<StorefrontNavigation>();
  const isInStore = useStoreInfo(false) !== null;
  const inset = useHeadInset();
  const { name, email, mobile } = useSuspenseUser() ?? {};
  const profile = {
    category: PROFILE_CARD,
    context: { customerName: name, customerEmail: email, customerMobile: mobile },
  };

  const links: (LinkProps & { id: string })[] = [
    {
      id: 'favourites',
      icon: 'HeartFilled',
      iconColor: 'color-critical-300',
      title: ACCOUNT_COPIES.FAVOURITES,
      onPress() {
        Analytics.clickEvent({ category: PROFILE_CARD_LOVED_DORIV_CTA });
        navigation.navigate('Account', { screen: 'FollowedStores' });
      },
    },
    {
      id: 'addresses',
      icon: 'LocationPinOutlineFilled',
      iconColor: 'color-positive-700',
      title: ACCOUNT_COPIES.ADDRESSES,
      onPress() {
        Analytics.clickEvent({ category: PROFILE_CARD_SAVED_ADDRESSED_CTA });
        navigation.navigate('Account', { screen: 'SavedAddresses' });
      },
    },
    {
      id: 'help',
      icon: 'InfoFilled',
      iconColor: 'color-basic-75',
      title: ACCOUNT_COPIES.HELP,
      onPress() {
        Analytics.clickEvent({ category: HELP_AND_SUPPORT_CTA });
        navigation.navigate('Account', { screen: 'Help', params: { screen: 'HelpHome' } });
      },
    },
  ];

  const openProfile = () => {
    Analytics.clickEvent(profile);
    navigation.navigate('Account', { screen: 'ProfileSettings' });
  };
  const tellSeen = (isInView: boolean) => {
    if (!isInView) return;
    for (const category of [HELP_AND_SUPPORT_CTA, ABANDONED_CART_BTN, PROFILE_CARD_SAVED_ADDRESSED_CTA])
      Analytics.impressionEvent({ category });
    Analytics.impressionEvent(profile);
    if (!isWeb) Analytics.impressionEvent({ category: PROFILE_CARD_LOVED_DORIV_CTA });
  };

  return (
    <InView onChange={tellSeen} style={{ paddingTop: inset }}>
      <BackgroundTheme />
      {isInStore && (
        <Container style={styles.back}>
          <HeaderLeft shown={false} />
        </Container>
      )}
      <Container style={styles.column}>
        <Pressable accessibilityRole="button" onPress={openProfile} style={styles.profile}>
          <View style={styles.person}>
            <Text category="h3" weight="bold" color="color-basic-0" numberOfLines={2}>
              {name}
            </Text>
            {[email, mobile].filter(Boolean).map(line => (
              <Text key={line} category="b2" color="color-basic-0" numberOfLines={1}>
                {line}
              </Text>
            ))}
          </View>
          <Chevron />
        </Pressable>
        <Card style={styles.links}>
          {links.slice(isWeb ? 1 : 0).map(({ id, ...link }, index) => (
            <Fragment key={id}>
              {index > 0 && <Divider />}
              <AccountLinkRow {...link} />
            </Fragment>
          ))}
        </Card>
      </Container>
    </InView>
  );
}

function Chevron() {
  const { value } = useTheme();
  return (
    <View style={[styles.chevron, { backgroundColor: value['color-basic-alpha-15'] }]}>
      <SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-0" />
    </View>
  );
}

type LinkProps = { icon: IconName; iconColor: ThemeColor; title: string; onPress: () => void };

const AccountLinkRow = ({ icon, iconColor, title, onPress }: LinkProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <SvgIcon icon={icon} width={22} height={22} color={iconColor} />
    <Text category="b1" weight="medium" style={styles.linkText}>
      {title}
    </Text>
    <SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-60" />
  </Pressable>
);

const styles = StyleSheet.create({
  back: { marginTop: -16 },
  column: { marginTop: 20, gap: 16 },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  person: { flex: 1, gap: 12 },
  chevron: { padding: 4, borderRadius: 8 },
  links: { padding: 0, overflow: 'hidden' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 20,
  },
  pressed: { opacity: 0.6 },
  linkText: { flex: 1 },
});
