import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ElevationValue } from '@storefront/design/theme/ElevationValue';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = ViewProps & {
  /** Draws nothing. */
  disableClose?: boolean;
  onClose?: () => void;
  headerHeight?: number;
};

export function ImageGalleryHeader({
  disableClose = false,
  onClose,
  headerHeight = 64,
  style,
  ...rest
}: Props) {
  const { value: theme } = useTheme();
  if (disableClose) return null;

  return (
    <SafeAreaView edges={['top', 'left', 'right']}>
      <View
        {...rest}
        style={[
          styles.row,
          ElevationValue[1],
          {
            height: headerHeight,
            borderColor: theme['color-basic-15'],
            backgroundColor: theme['color-background-primary'],
          },
          style,
        ]}
      >
        <SvgIcon icon="Close" width={16} height={16} hitSlop={16} onPress={() => onClose?.()} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SpacingValue['space-medium'],
    borderBottomWidth: 1,
  },
});
