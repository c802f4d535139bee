import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet } from 'react-native';
import { BRENZO_ICON, DEFAULT_VALUE, GRADIENT } from './constants';
import { COPIES } from './copies';

const { BRENZO_ICON_SIZE, CROSS_ICON_SIZE } = DEFAULT_VALUE;

type Props = { onClose: () => void };

/** The band at the top of the login sheet. */
export const SheetHeader = ({ onClose }: Props) => (
  <LinearGradient colors={GRADIENT.COLORS} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.band}>
    <CdnImage id={BRENZO_ICON} width={BRENZO_ICON_SIZE} height={BRENZO_ICON_SIZE} />
    <Text category="b1" weight="medium" style={styles.text}>
      {COPIES.POWERED_BY_BRENZO}
    </Text>
    <SvgIcon
      icon="CrossFilled"
      width={CROSS_ICON_SIZE}
      height={CROSS_ICON_SIZE}
      accessibilityLabel="Close"
      hitSlop={12}
      onPress={onClose}
    />
  </LinearGradient>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-x-small'],
    padding: SpacingValue['space-medium'],
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
  },
  text: { flex: 1 },
});
