import type { ComponentType } from 'react';
import * as icons from '.';
import type { DrawingProps } from './SvgIcon';

// Leaves out what isn't drawn from `DrawingProps` alone.
const { default: images, SvgIcon, Ribbon, ...DRAWINGS } = icons;

/** The drawing that the server names; none for a name that this version doesn't know. */
export function iconNamed(name?: string | null): ComponentType<DrawingProps> | undefined {
  return name && Object.hasOwn(DRAWINGS, name) ? DRAWINGS[name as keyof typeof DRAWINGS] : undefined;
}
