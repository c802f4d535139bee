import { useImport } from '@platform/useImport';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import type { ComponentType } from 'react';

/**
 * A screen whose module is read when it is first opened. In a browser its code is a file of its own, which
 * `fetchAhead` gets early; a file that can't be had fails in the screen's place, and a retry asks for it again.
 */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) {
  // biome-ignore lint/correctness/noComponentHookFactories: each screen is made once, as the table of them loads
  function LazyScreen(props: Props) {
    const module = useImport(load);
    const Screen: ComponentType<Props> | undefined = module?.[name];
    return Screen ? <Screen {...props} /> : <PageSpinner />;
  }
  return Object.assign(LazyScreen, { fetchAhead: load });
}
