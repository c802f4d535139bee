import type { ComponentType } from 'react';
import { useImport } from './useImport';

/**
 * A component whose module is read when it is first drawn. In a browser its code is a file of its own, for which
 * `Outline` stands in; a file that can't be had fails in the component's place, and a retry asks for it again.
 */
export function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  Outline: ComponentType,
) {
  return function LazyComponent(props: Props) {
    const module = useImport(load);
    const Component: ComponentType<Props> | undefined = module?.[name];
    return Component ? <Component {...props} /> : <Outline />;
  };
}
