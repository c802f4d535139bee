import { Picture } from '@platform/Picture';
import { spacePress } from '@platform/spacePress';
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../text/Text';
import { COLORS } from '../theme/colors';
import { scaleSize } from '../theme/scaleSize';
import { BaseTheme } from '../theme/theme';

export type NavigationItem = {
  id: string | number;
  label?: string | null;
  image?: ComponentProps<typeof Picture> | null;
  /** Marks a category that narrows the list already. */
  anyFilterSelected?: boolean | null;
};

type Props = Omit<NavigationItem, 'id'> & { isSelected: boolean; onClick: () => void };

export function VerticalNavigationItem({ label, image, anyFilterSelected, isSelected, onClick }: Props) {
  return (
    <View style={styles.row}>
      {isSelected && <View style={styles.bar} />}
      {anyFilterSelected && <View style={styles.dot} />}
      <TouchableOpacity
        accessibilityRole="tab"
        aria-selected={isSelected}
        activeOpacity={1}
        onPress={onClick}
        style={styles.touchable}
        {...spacePress(onClick)}
      >
        {image && (
          <View style={styles.image}>
            <View style={styles.imageHolder}>
              <Picture {...image} />
            </View>
          </View>
        )}
        <Text
          variant="header_H5"
          color={isSelected ? 'background_Button_Primary' : 'text_Highest_Emphasis'}
          numberOfLines={2}
          style={styles.label}
        >
          {label}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const { background_Button_Primary, background_Secondary, primary } = COLORS.light;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: {
    position: 'absolute',
    top: 4,
    left: 0,
    width: 8,
    height: 48,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: background_Button_Primary,
  },
  dot: {
    position: 'absolute',
    left: 15,
    top: scaleSize(24.5),
    width: 5,
    height: 5,
    borderRadius: 80,
    backgroundColor: primary,
  },
  touchable: {
    width: scaleSize(120),
    height: scaleSize(64),
    justifyContent: 'center',
    marginLeft: 24,
    marginTop: -5,
  },
  image: {
    width: scaleSize(40),
    height: scaleSize(48),
    borderRadius: 8,
    marginBottom: Number.parseFloat(BaseTheme.spacing.xSmall),
    backgroundColor: background_Secondary,
    zIndex: 1,
  },
  imageHolder: { position: 'absolute', bottom: 0, width: '100%', height: scaleSize(40), margin: 'auto' },
  label: { textAlignVertical: 'center' },
});
