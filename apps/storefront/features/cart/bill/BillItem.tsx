import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Tooltip } from '@storefront/design/overlays/Tooltip';
import type { TooltipPlacement } from '@storefront/design/overlays/TooltipPlacement';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { formatNumberWithIndianSystem, isNumber } from '@storefront/ui-kit/format/numbers';
import { type ComponentProps, memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  title?: string;
  finalAmount?: number;
  /** The amount before a discount; struck through where it differs. */
  amount?: number;
  /** A hint under the title. */
  helper?: string;
  /** The parts of the amount, in a tip. */
  tooltip?: ReactElement;
  tooltipPlacement?: TooltipPlacement;
  titleColor?: ComponentProps<typeof Text>['color'];
  /** Shows a delivery fee of 0 as free. */
  isDeliveryFee?: boolean;
  isDeliveryFeeMissing?: boolean;
};

const TIP_MS = 3000;

export const inRupees = (amount: number) => formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });

/** One line of a bill: what it is for, and how much. */
export const BillItem = memo(function BillItem({
  title,
  finalAmount,
  amount,
  helper,
  tooltip,
  tooltipPlacement = 'RIGHT',
  titleColor = 'medium',
  isDeliveryFee = false,
  isDeliveryFeeMissing = false,
}: Props) {
  const hasLeft = !!(title || helper || tooltip);
  return (
    <View style={[styles.row, !hasLeft && styles.end]}>
      {hasLeft && (
        <View style={styles.left}>
          <View style={styles.title}>
            {!!title && (
              <Text category="b2" weight="medium" color={titleColor} style={styles.shrink}>
                {title}
              </Text>
            )}
            {tooltip && (
              <Tooltip
                message={tooltip}
                placement={tooltipPlacement}
                triggerMode="TAP"
                showDuration={TIP_MS}
                showOverlay
                showPointer={false}
                backgroundColor="transparent"
                style={styles.tip}
              >
                <SvgIcon
                  icon="Info"
                  width={16}
                  height={16}
                  color="color-basic-60"
                  hitSlop={16}
                  accessibilityLabel={`More about ${title}`}
                />
              </Tooltip>
            )}
          </View>
          {!!helper && (
            <Text category="b3" color="color-primary-400">
              {helper}
            </Text>
          )}
        </View>
      )}
      {!!amount && amount !== finalAmount && (
        <Text category="b2" color="color-basic-45" style={styles.struck}>
          {inRupees(amount)}
        </Text>
      )}
      {isNumber(finalAmount) && !isDeliveryFee ? (
        <Text category="b2" weight="medium">
          {inRupees(Number(finalAmount))}
        </Text>
      ) : isDeliveryFeeMissing ? (
        <Text category="b2">--</Text>
      ) : (
        <FreeLabel />
      )}
    </View>
  );
});

function FreeLabel() {
  const { value } = useTheme();
  return (
    <View style={[styles.free, { backgroundColor: value['color-primary-50'] }]}>
      <Text category="b3" weight="medium" color="color-primary-800">
        FREE
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  end: { justifyContent: 'flex-end' },
  left: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  tip: { padding: 0 },
  struck: { textDecorationLine: 'line-through' },
  free: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 2 },
});
