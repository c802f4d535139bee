import { lazyComponent } from '@platform/lazyComponent';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
import type { ComponentType } from 'react';

/** A screen whose module is read when it is first opened; `fetchAhead` gets it early. */
export const lazyScreen = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => Object.assign(lazyComponent(load, name, PageSpinner), { fetchAhead: load });
