import { useEffect, useState } from 'react';
import { useErrorHandler } from './useErrorHandler';

/** The bundler's promise also contains the module if it has loaded already, as on the phone all have. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

/**
 * Loads a module when it is first needed; undefined until then. In a browser it is a separate file, and a
 * failure to load it is thrown in the component.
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
