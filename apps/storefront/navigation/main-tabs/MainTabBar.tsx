import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useBottomBarScrollContext } from './BottomBarScrollContext';
import { useSlideNavbar } from './useSlideNavbar';

const SLIDE_DISTANCE = 84;

/** The standard tab bar over the bottom of the screen, out of the way while the shopper scrolls down. */
export const MainTabBar = (props: BottomTabBarProps) => (
  <SlidingBar screen={props.state.routes[props.state.index]?.name}>
    <Display lt={ScreenSize.Medium}>
      <BottomTabBar
        {...props}
        insets={{ top: 0, left: 0, right: 0, bottom: Math.max(props.insets.bottom + 4, 8) }}
      />
    </Display>
  </SlidingBar>
);

type Props = { screen?: string; children: ReactNode };

/** Apart from the bar itself, which isn't drawn anew with each scroll event. */
function SlidingBar({ screen, children }: Props) {
  const { pageScroll, toggleBottomBarVisibility } = useBottomBarScrollContext();
  const { headerStyles, navBarShown } = useSlideNavbar({
    height: SLIDE_DISTANCE,
    scrollPos: pageScroll,
    screen,
  });

  useEffect(() => toggleBottomBarVisibility(navBarShown), [navBarShown, toggleBottomBarVisibility]);

  return <Animated.View style={[styles.bar, headerStyles]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
