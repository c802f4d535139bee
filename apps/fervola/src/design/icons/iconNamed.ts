import type { ComponentType } from 'react';
import * as icons from '.';
import type { DrawingProps } from './SvgIcon';

/** Exports that can't be drawn from `DrawingProps` alone. */
const OTHERS = ['default', 'SvgIcon', 'Ribbon'];

/** The drawing that the server names; none for a name that this version doesn't know. */
export function iconNamed(name?: string | null): ComponentType<DrawingProps> | undefined {
  if (!name || OTHERS.includes(name) || !Object.hasOwn(icons, name)) return undefined;
  // biome-ignore lint/performance/noDynamicNamespaceImportAccess: the server names it, so all are in the bundle.
  return icons[name as Exclude<keyof typeof icons, 'default' | 'SvgIcon' | 'Ribbon'>];
}
