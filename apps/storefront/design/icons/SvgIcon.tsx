import { Path, Svg } from '@platform/Svg';
import { memo } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Color, colorOf } from '../theme/colorOf';
import { useTheme } from '../theme/useTheme';
import { ICONS, type IconName } from './icons';

type Props = Pick<
  PressableProps,
  'onPress' | 'onLongPress' | 'hitSlop' | 'disabled' | 'accessible' | 'accessibilityLabel' | 'testID'
> & {
  /** Names from a server are welcome too; an unknown one draws nothing. */
  icon: IconName | (string & {});
  width?: number;
  height?: number;
  color?: Color;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

export const SvgIcon = memo(function SvgIcon({
  icon,
  width = 24,
  height = 24,
  color = 'color-basic-100',
  strokeWidth = 1.6,
  style,
  onPress,
  onLongPress,
  hitSlop,
  disabled,
  accessible,
  accessibilityLabel,
  testID,
}: Props) {
  const { value } = useTheme();
  const drawing = Object.hasOwn(ICONS, icon) && ICONS[icon];
  if (!drawing) return null;

  const pressable = onPress || onLongPress;
  const ink = colorOf(value, color);
  const picture = (
    <Svg
      width={width}
      height={height}
      viewBox={drawing.box ?? '0 0 24 24'}
      fill="none"
      style={[styles.picture, style]}
      testID={pressable && testID ? `${testID}-icon` : testID}
      {...(!pressable && { accessible, accessibilityLabel })}
    >
      {drawing.solid && <Path d={drawing.solid} fill={ink} fillRule="evenodd" />}
      {drawing.line && (
        <Path
          d={drawing.line}
          stroke={ink}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
  if (!pressable) return picture;

  return (
    <Pressable
      accessibilityRole="button"
      accessible={accessible}
      accessibilityLabel={accessibilityLabel ?? icon}
      {...{ onPress, onLongPress, hitSlop, disabled, testID }}
    >
      {picture}
    </Pressable>
  );
});

// Without this a browser squeezes the icon beside a long text.
const styles = StyleSheet.create({ picture: { flexShrink: 0 } });
