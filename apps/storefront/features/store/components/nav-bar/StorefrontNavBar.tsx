import { useNavigation, useNavigationState } from '@react-navigation/native';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import type { StorefrontNavigation, StoreTabs } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { Fragment } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';

type Props = {
  onLayout?: (event: LayoutChangeEvent) => void;
  headerStyles?: StyleProp<ViewStyle>;
  /** Hides the bar. */
  scrolledUp?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /** Draws the low form for the header. */
  shownAsHeader?: boolean;
};

type Tab = {
  screen: keyof StoreTabs;
  title: string;
  label: string;
  icon: [selected: IconName, other: IconName];
  analyticsName: string;
};

const TABS: Tab[] = [
  {
    screen: 'Shop',
    title: 'Kivo Store',
    label: 'Shop',
    icon: ['ConsumerStoreFilled', 'ConsumerStoreOutline'],
    analyticsName: 'shop',
  },
  {
    screen: 'About',
    title: 'About',
    label: 'About us',
    icon: ['InfoFilled', 'Info'],
    analyticsName: 'about',
  },
  {
    screen: 'MyAccount',
    title: 'Your orders',
    label: 'Your orders',
    icon: ['AccountFilled', 'Account'],
    analyticsName: 'account',
  },
];

const SELECTED = '#3E573A';

/** The tabs of a store's pages. */
export function StorefrontNavBar({
  onLayout,
  headerStyles,
  scrolledUp,
  customStyles,
  shownAsHeader = false,
}: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const focused = useNavigationState(({ routes, index }) => routes[index]?.name);
  const signedIn = useSignedIn();
  const isNavbarVisible = useIsNavbarVisible();
  const [, openLogin] = useAuthHandler();

  const press = ({ screen, analyticsName }: Tab) => {
    Analytics.clickEvent({ category: SF_ANALYTICS_EVENT_NAMES.NAV_BAR(analyticsName) });
    if (screen === 'About') navigation.navigate('Home', { screen, params: { defaultTab: 'overview' } });
    if (screen !== 'MyAccount') return;
    if (signedIn || isNavbarVisible) navigation.navigate('Home', { screen });
    else openLogin(true);
  };

  return (
    <Surface
      elevation={shownAsHeader ? 5 : 0}
      color={shownAsHeader ? 'color-basic-0' : '#F8F8FA'}
      accessibilityRole="menubar"
      onLayout={onLayout}
      style={[styles.bar, customStyles, headerStyles, { opacity: scrolledUp ? 0 : 1 }]}
    >
      {TABS.map((tab, index) => {
        const isSelected = tab.screen === focused;
        const color = isSelected ? SELECTED : value['color-basic-45'];
        return (
          <Fragment key={tab.screen}>
            {index > 0 && <View style={[styles.separator, { backgroundColor: value['color-basic-15'] }]} />}
            <TouchableComponent
              accessibilityRole="menuitem"
              accessibilityLabel={tab.label}
              aria-selected={isSelected}
              onPress={() => press(tab)}
              style={styles.tab}
            >
              {!shownAsHeader && (
                <SvgIcon icon={tab.icon[isSelected ? 0 : 1]} width={16} height={16} color={color} />
              )}
              <Text category="b2" weight={isSelected ? 'medium' : 'regular'} color={color}>
                {tab.title}
              </Text>
              {isSelected && <View style={styles.mark} />}
            </TouchableComponent>
          </Fragment>
        );
      })}
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  separator: { width: 1, height: SpacingValue['space-xx-large'] },
  tab: { alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 8 },
  mark: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, backgroundColor: SELECTED },
});
