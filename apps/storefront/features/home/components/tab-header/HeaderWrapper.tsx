import { Surface } from '@storefront/design/layout/Surface';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  Pressable,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCROLL_EVENT_THROTTLE } from '../../constants';
import { COPIES } from '../../copies';
import { useActiveOrderTooltipContext } from '../../data/ActiveOrderTooltipContext';
import { MainHeader } from '../../MainHeader';
import { useOnboardingStoriesContext } from '../../OnboardingStoriesContext';
import { SearchBarWidget } from '../../SearchBarWidget';
import type { CollapsibleHeader } from '../../useCollapsibleHeader';
import { HeaderGround } from '../HeaderGround';
import { useRecentDorivMigrationNudgeContext } from './RecentDorivMigrationNudgeContext';
import { useActiveOrderTooltipCounter } from './tooltipCounters';

type Props = CollapsibleHeader & {
  searchPlaceholderTexts?: readonly string[];
  /** 0 shows the header, 1 hides it. */
  animatedValue: Animated.Value;
  onlyFadeInAnimation?: boolean;
  isTooltipVisible?: boolean;
  scrollPosition?: { y: number };
  isScrollMoving?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  onSearchWidgetPress: () => void;
};

const SEARCH_TEXTS = [COPIES.SEARCH];
const SLIDE = 52;

/** The header of a feed that can be searched from its top: the tabs' header with a search box below. */
export function HeaderWrapper({
  headerStyles,
  animationDone,
  scrolledUp,
  headerShown,
  searchPlaceholderTexts = SEARCH_TEXTS,
  animatedValue,
  onlyFadeInAnimation = false,
  isTooltipVisible,
  scrollPosition,
  isScrollMoving = false,
  onLayout,
  onSearchWidgetPress,
}: Props) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const { getInputStyles } = useRecentDorivMigrationNudgeContext();
  const box = usePointerToOrder({ headerShown, offset: scrollPosition?.y ?? 0, isScrollMoving });

  const fade = { opacity: animatedValue.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) };
  const translateY = animatedValue.interpolate({ inputRange: [0, 1], outputRange: [0, -SLIDE] });
  const highlight = (type: 'ROOT_CONTAINER' | 'INPUT') =>
    getInputStyles({ canShowNudge: isTooltipVisible, type, color: value['color-primary-400'] });

  return (
    <Animated.View style={!onlyFadeInAnimation && { transform: [{ translateY }] }}>
      <View ref={box} onLayout={onLayout} testID="doriv-homepage-header">
        <Surface elevation={scrolledUp ? 0 : 4} style={headerStyles}>
          <HeaderGround>
            <Animated.View style={fade}>
              <MainHeader />
            </Animated.View>
            <Animated.View style={[styles.search, onlyFadeInAnimation && fade]}>
              <Pressable
                accessibilityRole="search"
                accessibilityLabel={COPIES.SEARCH}
                testID="doriv-homepage-header-wrapper"
                onPress={onSearchWidgetPress}
              >
                <SearchBarWidget
                  homeScreenSearchWidgetProps={{
                    searchTexts: searchPlaceholderTexts,
                    shouldStopMarqueeAnimation: animationDone,
                    rootStyle: highlight('ROOT_CONTAINER'),
                    inputStyle: highlight('INPUT'),
                  }}
                />
              </Pressable>
            </Animated.View>
          </HeaderGround>
        </Surface>
        <View
          style={[
            styles.strip,
            { height: top, backgroundColor: headerShown ? 'transparent' : value['color-basic-0'] },
          ]}
        />
      </View>
    </Animated.View>
  );
}

type Scroll = { headerShown: boolean; offset: number; isScrollMoving: boolean };

/**
 * Shows the tip about an order under way only where the header leaves room for it. Returns the header's ref.
 */
function usePointerToOrder({ headerShown, offset, isScrollMoving }: Scroll) {
  const box = useRef<ViewInstance>(null);
  const { hasActiveOrder, isTooltipShown, setCanShowTooltip } = useActiveOrderTooltipContext();
  const { isOpen: areStoriesOpen } = useOnboardingStoriesContext();
  const { isNudgeViewCountLegal } = useActiveOrderTooltipCounter();
  const isWanted = hasActiveOrder && !isTooltipShown && !areStoriesOpen && isNudgeViewCountLegal;

  const decide = useEffectEvent((height: number) =>
    setCanShowTooltip(isWanted && canPointToOrder({ headerShown, offset, isScrollMoving, height })),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: decides anew after each of these changes
  useEffect(() => {
    const timer = setTimeout(
      () => box.current?.measureInWindow((_x, _y, _width, height) => decide(height)),
      SCROLL_EVENT_THROTTLE,
    );
    return () => clearTimeout(timer);
  }, [headerShown, offset, isScrollMoving, isWanted]);
  return box;
}

type Header = { headerShown: boolean; offset: number; isScrollMoving: boolean; height: number };

/**
 * Whether a tip under the home's header has a steady place: at the feed's top, or well below it while nothing
 * scrolls.
 */
const canPointToOrder = ({ headerShown, offset, isScrollMoving, height }: Header) =>
  headerShown ? !isScrollMoving && (offset === 0 || offset > height) : offset === 0;

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingBottom: 12 },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
