import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { type Spacing, spacingOf } from '../theme/SpacingValue';
import type { ScreenMap } from './ScreenSize';
import { useByScreen } from './useSelectScreen';

const INSETS = {
  gap: 'gap',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  pv: 'paddingVertical',
  ph: 'paddingHorizontal',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mv: 'marginVertical',
  mh: 'marginHorizontal',
} as const satisfies Record<string, keyof ViewStyle>;

type Inset = keyof typeof INSETS;

type Props = ComponentProps<typeof View> &
  Partial<Record<Inset, Spacing>> &
  Pick<ViewStyle, 'flex' | 'alignItems' | 'justifyContent'> & {
    direction?: ViewStyle['flexDirection'];
    display?: 'flex' | 'none' | ScreenMap<'flex' | 'none'>;
  };

/** A flexible view with its layout as properties. */
export function Box({ flex, direction, alignItems, justifyContent, display, style, ...rest }: Props) {
  if (useByScreen(display) === 'none') return null;

  const layout: Record<string, unknown> = { flex, flexDirection: direction, alignItems, justifyContent };
  const view: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(rest)) {
    if (Object.hasOwn(INSETS, name)) layout[INSETS[name as Inset]] = spacingOf(value as Spacing);
    else view[name] = value;
  }
  return <View {...view} style={[layout, style]} />;
}
