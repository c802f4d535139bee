import { AppRoutes } from '@fervola/shell/AppRoutes';
import { TOUCH_TYPE } from '@fervola/shell/enumerations';
import { Pressable, StyleSheet, View } from 'react-native';

export type TouchType = (typeof TOUCH_TYPE)[keyof typeof TOUCH_TYPE];

type Props = {
  onNavArrowClick: (touchType: TouchType, isAuto: boolean) => void;
  sourceScreen?: string;
};

const ZONES = [
  { touchType: TOUCH_TYPE.LEFT, label: 'Previous' },
  { touchType: TOUCH_TYPE.CENTER, label: 'Open' },
  { touchType: TOUCH_TYPE.RIGHT, label: 'Next' },
];

/** The zones that take taps on the stories: back, open, on. */
export function StoryTapZones({ onNavArrowClick, sourceScreen }: Props) {
  const isHome = sourceScreen === AppRoutes.HomeScreens.HomeMain;
  return (
    <View style={styles.row}>
      {ZONES.map(({ touchType, label }) => (
        <Pressable
          key={touchType}
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={() => onNavArrowClick(touchType, false)}
          style={{ flex: isHome && touchType === TOUCH_TYPE.CENTER ? 70 / 15 : 1 }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { ...StyleSheet.absoluteFill, zIndex: 2, flexDirection: 'row' } });
