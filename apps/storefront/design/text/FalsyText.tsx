import { type ComponentProps, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Text } from './Text';

type Props = ComponentProps<typeof Text> & {
  component?:
    | string
    | number
    | ReactElement
    | ((props: ComponentProps<typeof Text>) => ReactNode)
    | null
    | false;
};

/** Draws a text given as such, as an element or as a function; nothing when it is absent. */
export function FalsyText({ component, ...rest }: Props) {
  if (typeof component === 'function') return component(rest);
  if (isValidElement(component)) return component;
  return component || component === 0 ? <Text {...rest}>{component}</Text> : null;
}
