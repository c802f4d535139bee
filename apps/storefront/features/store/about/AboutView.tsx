import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import type { StoreTabs } from '@storefront/navigation/routes';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { compactTitle } from '@storefront/ui-kit/format/compactTitle';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { type ComponentProps, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { HeaderRight } from '../components/header/HeaderRight';
import { useStoreInfo } from '../data/StoreContext';
import { useStoreInstagram } from '../data/useStoreInstagram';
import { ShopFooter } from '../sections/ShopFooter';
import { AboutTabs } from './AboutTabs';

/** The About page of the store in view, with its header. */
export function AboutView() {
  const isOpen = useStoreInfo().enabled !== false;
  const isDesktop = useIsDesktop();
  const selected = useAskedTab();
  useAboutHeader();

  return (
    <>
      <Surface elevation={0} style={[styles.body, isDesktop && styles.rounded]}>
        {isOpen ? (
          // If the Instagram photos fail to load, the rest of the page still shows.
          <ResetErrorBoundary renderFailure={failure => <AboutTabs selected={selected} failure={failure} />}>
            <AsyncComponent fallback={PageSpinner}>
              <AboutTabsWithPhotos selected={selected} />
            </AsyncComponent>
          </ResetErrorBoundary>
        ) : (
          <AboutTabs selected={selected} />
        )}
        <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      </Surface>
      {isOpen && <ShopFooter />}
    </>
  );
}

type TabsProps = Pick<ComponentProps<typeof AboutTabs>, 'selected'>;

const AboutTabsWithPhotos = (props: TabsProps) => <AboutTabs {...props} {...useStoreInstagram()} />;

const TABS = ['overview', 'photos'];

/** The tab that the last link to this page named, until the shopper selects another one. */
function useAskedTab() {
  const { params } = useRoute<RouteProp<StoreTabs, 'About'>>();
  const asked = TABS.indexOf(params?.defaultTab ?? '');
  const [index, setIndex] = useState(Math.max(asked, 0));
  const [known, setKnown] = useState(params);
  if (params !== known) {
    setKnown(params);
    if (asked >= 0) setIndex(asked);
  }
  return [index, setIndex] as const;
}

function useAboutHeader() {
  const { storeId, name, enabled } = useStoreInfo();
  const isOpen = enabled !== false;
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  const navigation = useNavigation<BottomTabNavigationProp<StoreTabs, 'About'>>();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: compactTitle(name),
      headerTitleAlign: 'left',
      headerTitleAllowFontScaling: false,
      // The title takes the width that the buttons leave.
      headerTitleContainerStyle: { flex: 1 },
      headerRightContainerStyle: { flexGrow: 0, flexBasis: 'auto' },
      headerLeft: () => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={12}
          onPress={() => navigation.canGoBack() && navigation.goBack()}
          style={styles.back}
        >
          <SvgIcon icon="ArrowLeft" width={20} height={20} />
        </Pressable>
      ),
      headerRight: () => <HeaderRight storeId={storeId} isStoreEnabled={isOpen} canShowShareIcon />,
      ...(isNew && { tabBarStyle: { display: 'none' } }),
    });
  }, [navigation, storeId, name, isOpen, isNew]);
}

const styles = StyleSheet.create({
  // Room for the footer, which covers the page's end.
  body: { flexGrow: 1, paddingBottom: 24 },
  rounded: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  back: { marginLeft: 16 },
});
