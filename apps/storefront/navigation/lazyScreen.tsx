import { useErrorHandler } from '@storefront/ui-kit/errors/useErrorHandler';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import { type ComponentType, useEffect, useState } from 'react';

/** The bundler's own promise also holds a module that has arrived already; on the phone all have. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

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
    const [loading] = useState<Import<Record<Name, ComponentType<Props>>>>(load);
    const [module, setModule] = useState(() =>
      loading._result instanceof Promise ? undefined : loading._result,
    );
    const fail = useErrorHandler();

    useEffect(() => {
      if (!module) loading.then(setModule, fail);
    }, [module, loading, fail]);

    const Screen: ComponentType<Props> | undefined = module?.[name];
    return Screen ? <Screen {...props} /> : <PageSpinner />;
  }
  return Object.assign(LazyScreen, { fetchAhead: load });
}
