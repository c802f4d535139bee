import { platformOS } from '@platform/platformOS';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CdnImage } from '../media/CdnImage';

type Props = {
  /** Media id of the network's logo. */
  logo?: string;
  icon?: IconName | (string & {});
  header: string;
  subtext: string;
  onPress?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const SHADOW = shadow(2, platformOS === 'ios' ? 0.2 : 0.1);

/** A store's rating on another platform. */
export const SocialMetricsWidget = memo(function SocialMetricsWidget({
  logo,
  icon,
  header,
  subtext,
  onPress,
  cardStyle,
  textContainerStyle,
  testID,
}: Props) {
  const { value } = useTheme();
  const borderColor = value.background_Secondary;

  return (
    <Pressable accessibilityRole={onPress && 'button'} disabled={!onPress} onPress={onPress} testID={testID}>
      <Surface style={[SHADOW, styles.card, { borderColor }, cardStyle]}>
        {logo && (
          <CdnImage
            id={logo}
            width={30}
            height={30}
            resizeMode="contain"
            style={[styles.logo, { borderColor }]}
          />
        )}
        <View style={textContainerStyle}>
          <View style={styles.header}>
            {icon && <SvgIcon icon={icon} width={15} height={15} color="color-warning-200" />}
            <Text category="b1" weight="bold" color="high">
              {header}
            </Text>
          </View>
          <Text category="b3" weight="medium" color="low">
            {subtext}
          </Text>
        </View>
      </Surface>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  logo: { borderRadius: 8, borderWidth: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
