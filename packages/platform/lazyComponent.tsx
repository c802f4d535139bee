import type { ComponentType } from 'react';
import { useImport } from './useImport';

/**
 * A component whose module is loaded when it is first drawn. In a browser its code is a separate file, and
 * `Outline` shows while it loads. If that fails, the component throws, and a retry loads the file again.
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
