import { spacePress } from '@platform/spacePress';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsKeyboardShown } from '@storefront/ui-kit/hooks/useKeyboard';
import { memo, type ReactNode, useEffect } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useBottomBarScrollContext } from './BottomBarScrollContext';
import { useSlideNavbar } from './useSlideNavbar';

const SLIDE_DISTANCE = 84;
const ICON_SIZE = 24;

type Props = Omit<BottomTabBarProps, 'insets'> & { bottomInset: number };

/**
 * The tab bar at the bottom of the screen, which slides away while the shopper scrolls down. Memoised, as the
 * navigator draws itself once more after it has come to rest.
 */
export const MainTabBar = memo(function MainTabBar(props: Props) {
  return (
    <SlidingBar screen={props.state.routes[props.state.index]?.name}>
      <Display lt={ScreenSize.Medium}>
        <Tabs {...props} />
      </Display>
    </SlidingBar>
  );
});

/**
 * Each `tabBarIcon` also draws the tab's label. Replaces the library's bar, which draws each icon twice and
 * takes a third of the home's first drawing.
 */
function Tabs({ state, descriptors, navigation, bottomInset }: Props) {
  const { value } = useTheme();
  const look = {
    paddingBottom: Math.max(bottomInset + 4, 8),
    backgroundColor: value['color-surface-primary'],
    borderColor: value['color-basic-5'],
  };

  return (
    <Animated.View
      role="tablist"
      style={[styles.tabs, look, descriptors[state.routes[state.index]?.key ?? '']?.options.tabBarStyle]}
    >
      {state.routes.map(({ key, name, params }, index) => {
        const focused = index === state.index;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (focused || event.defaultPrevented) return;
          navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
        };
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={focused}
            android_ripple={RIPPLE}
            onPress={press}
            {...spacePress(press)}
            style={styles.tab}
          >
            {descriptors[key]?.options.tabBarIcon?.({
              focused,
              size: ICON_SIZE,
              color: value['color-basic-100'],
            })}
          </Pressable>
        );
      })}
    </Animated.View>
  );
}

const RIPPLE = { borderless: true };

type SlidingBarProps = { screen?: string; children: ReactNode };

/**
 * A component of its own, so that the bar's content isn't drawn again with each scroll event. Hidden while
 * the keyboard is open, as it would cover the field being filled in.
 */
function SlidingBar({ screen, children }: SlidingBarProps) {
  const { pageScroll, toggleBottomBarVisibility } = useBottomBarScrollContext();
  const isKeyboardShown = useIsKeyboardShown();
  const { headerStyles, navBarShown } = useSlideNavbar({
    height: SLIDE_DISTANCE,
    scrollPos: pageScroll,
    screen,
  });

  useEffect(() => toggleBottomBarVisibility(navBarShown), [navBarShown, toggleBottomBarVisibility]);

  return (
    <Animated.View style={[styles.bar, headerStyles, isKeyboardShown && styles.hidden]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  hidden: { display: 'none' },
  tabs: {
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    elevation: 8,
  },
  tab: { flex: 1, alignItems: 'center' },
});
