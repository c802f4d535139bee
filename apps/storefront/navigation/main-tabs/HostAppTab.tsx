import { LottieView } from '@platform/LottieView';
import { Tooltip } from '@storefront/design/overlays/Tooltip';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useOnboardingStoriesContext } from '@storefront/features/home/OnboardingStoriesContext';
import { BRENZO_NAVBAR } from '@storefront/ui-kit/animations/brenzoNavbar';
import { useIsDrawn } from '@storefront/ui-kit/hooks/useIsDrawn';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShowTimeBasedTooltip } from '../nudges/useShowTimeBasedTooltip';
import { useIsBottomBarVisible } from './BottomBarScrollContext';
import { LARGEST_TAB_TEXT } from './TabText';

export const COPIES = { TOOLTIP_DESCRIPTION: 'You can go back to Brenzo Home from here' };
export const TEST_IDS = { ICON_CONTAINER: 'iconContainer' };

/**
 * The label of the tab that returns to the host app, with a tip for new shoppers. The tab itself takes the
 * presses.
 */
export function BrenzoText() {
  const isBottomBarVisible = useIsBottomBarVisible();
  const { isOpen } = useOnboardingStoriesContext();
  const { isTooltipVisible, onMountTooltip, onDismissTooltip } = useShowTimeBasedTooltip({
    key: 'navbar-icon-tooltip',
    value: true,
    startTime: 1000,
    dismissAfter: 3000,
    lifetimeDisplayCount: 3,
    sessionDisplayCount: 1,
  });

  useEffect(() => {
    if (isBottomBarVisible && !isOpen) onMountTooltip();
    else onDismissTooltip();
  }, [isBottomBarVisible, isOpen, onMountTooltip, onDismissTooltip]);

  return (
    <Tooltip
      visible={isTooltipVisible && !isOpen}
      placement="TOP_START"
      message={
        <Text category="b3" weight="medium" color="color-basic-0">
          {COPIES.TOOLTIP_DESCRIPTION}
        </Text>
      }
      style={styles.tip}
      skipStatusBar
      containerWrapperStyle={styles.labelBox}
    >
      <Text
        category="b3"
        weight="medium"
        color={HOST_COLOR}
        maxFontSizeMultiplier={LARGEST_TAB_TEXT}
        style={styles.label}
      >
        Brenzo
      </Text>
    </Tooltip>
  );
}

export function BrenzoIconNode() {
  const { value } = useTheme();
  const { isOpen } = useOnboardingStoriesContext();
  const isDrawn = useIsDrawn();
  return (
    <View style={styles.icon}>
      <View testID={TEST_IDS.ICON_CONTAINER} style={styles.animation}>
        {isDrawn && !isOpen && (
          <LottieView source={BRENZO_NAVBAR} autoPlay loop={false} style={styles.animation} />
        )}
      </View>
      <View style={[styles.separator, { backgroundColor: value['color-basic-30'] }]} />
    </View>
  );
}

export const BrenzoIconText = memo(BrenzoText);
export const AnimatedWrapper = memo(BrenzoIconNode);

const HOST_COLOR = '#F15C52';

const styles = StyleSheet.create({
  // Keeps the tip clear of the icon, which stands between it and the label.
  tip: { left: 16, width: 165, padding: 12, marginTop: -36 },
  labelBox: { alignSelf: 'stretch' },
  label: { fontSize: 11, textAlign: 'center' },
  icon: { flexDirection: 'row', justifyContent: 'center' },
  animation: { width: 24, height: 24 },
  separator: { position: 'absolute', width: 1, height: 28, top: 6, right: -20, opacity: 0.5 },
});
