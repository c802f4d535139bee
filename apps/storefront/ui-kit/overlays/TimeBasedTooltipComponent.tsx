import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Tooltip } from '@storefront/design/overlays/Tooltip';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { type ComponentProps, type ReactElement, useEffect, useEffectEvent } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  /** What the hint points at. */
  children: ReactElement;
  isTooltipVisible?: boolean;
  placement?: ComponentProps<typeof Tooltip>['placement'];
  /** The event logged each time that the hint shows. */
  analytics?: Parameters<typeof Analytics.impressionEvent>[0];
  tooltipContentTitle: string;
  tooltipContentDescription?: string;
  /** Shows the chat's icon in the hint. */
  icon?: boolean;
  tooltipStyle?: StyleProp<ViewStyle>;
  tooltipContentClickHandler?: () => void;
  pointerOffset?: number;
};

const GROUND = '#02060cbf';

/** A hint that its owner shows for a limited time. */
export function TimeBasedTooltipComponent({
  children,
  isTooltipVisible = false,
  placement = 'BOTTOM',
  analytics,
  tooltipContentTitle,
  tooltipContentDescription,
  icon,
  tooltipStyle,
  tooltipContentClickHandler,
  pointerOffset = 3,
}: Props) {
  const report = useEffectEvent(() => analytics && Analytics.impressionEvent(analytics));
  useEffect(() => {
    if (isTooltipVisible) report();
  }, [isTooltipVisible]);

  const message = (
    <Pressable
      accessibilityRole="button"
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={tooltipContentClickHandler}
      style={styles.message}
    >
      {icon && <SvgIcon icon="Chat" width={27} height={27} color="color-basic-5" />}
      <View style={styles.texts}>
        <Text category="b3" color="color-basic-5">
          {tooltipContentTitle}
        </Text>
        {tooltipContentDescription && (
          <Text category="b3" color="color-basic-5">
            {tooltipContentDescription}
          </Text>
        )}
      </View>
    </Pressable>
  );
  return (
    <Tooltip
      visible={isTooltipVisible}
      placement={placement}
      message={message}
      animationType="slide"
      translateValue={-50}
      animationDuration={500}
      backgroundColor={GROUND}
      additionalPointerOffset={{ horizontal: pointerOffset }}
      style={[styles.bubble, tooltipStyle]}
    >
      {children}
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  bubble: { borderRadius: 12, marginRight: -4 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1 },
});
