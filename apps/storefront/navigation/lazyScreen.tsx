import { lazyComponent } from '@platform/lazyComponent';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import type { ComponentType } from 'react';

/** A screen whose module is loaded when it first opens; `fetchAhead` loads it earlier. */
export const lazyScreen = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => Object.assign(lazyComponent(load, name, PageSpinner), { fetchAhead: load });
