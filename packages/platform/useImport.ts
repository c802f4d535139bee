import { useEffect, useState } from 'react';
import { useErrorHandler } from './useErrorHandler';

/** The bundler's own promise also holds a module that has arrived already; on the phone all have. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

/**
 * A module that is read when it is first needed; nothing until it is there. In a browser it is a file of its own: one
 * that can't be had fails in the caller's place.
 */
export function useImport<Module>(load: () => Promise<Module>) {
  const [loading] = useState<Import<Module>>(load);
  const [module, setModule] = useState(() =>
    loading._result instanceof Promise ? undefined : loading._result,
  );
  const fail = useErrorHandler();

  useEffect(() => {
    if (!module) loading.then(setModule, fail);
  }, [module, loading, fail]);

  return module;
}
