import { Children, type ComponentProps, Fragment, isValidElement, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { type Spacing, spacingOf } from '../theme/SpacingValue';
import type { ScreenMap } from './ScreenSize';
import { useByScreen } from './useSelectScreen';

type Direction = 'row' | 'column' | 'row-reverse' | 'column-reverse';

type Props = ComponentProps<typeof View> &
  Pick<ViewStyle, 'flex' | 'flexShrink' | 'flexGrow' | 'alignItems' | 'justifyContent'> & {
    direction?: Direction | ScreenMap<Direction>;
    spacing?: Spacing | ScreenMap<Spacing>;
    /** Drawn between two children, `spacing` after the first and `dividerSpacing` before the second. */
    divider?: ReactNode | ((place: { index: number }) => ReactNode);
    dividerSpacing?: Spacing;
  };

/** Lays its element children out in a line, with space between them; nothing when it has none. */
export function Stack({
  direction = 'column',
  spacing = 0,
  divider,
  dividerSpacing = 0,
  flex,
  flexShrink,
  flexGrow,
  alignItems,
  justifyContent,
  style,
  children,
  ...rest
}: Props) {
  const flexDirection = useByScreen(direction);
  const gap = spacingOf(useByScreen(spacing));
  const elements = Children.toArray(children).filter(child => isValidElement(child));
  if (!elements.length) return null;

  const length = flexDirection?.startsWith('row') ? 'width' : 'height';

  const layout = { flexDirection, flex, flexShrink, flexGrow, alignItems, justifyContent };
  return (
    <View {...rest} style={[layout, !divider && { gap }, style]}>
      {divider
        ? elements.map((element, index) => (
            <Fragment key={element.key}>
              {index > 0 && (
                <>
                  <View style={{ [length]: gap }} />
                  {typeof divider === 'function' ? divider({ index: index - 1 }) : divider}
                  <View style={{ [length]: spacingOf(dividerSpacing) }} />
                </>
              )}
              {element}
            </Fragment>
          ))
        : elements}
    </View>
  );
}
