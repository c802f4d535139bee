import type { ReactNode } from 'react';
import { ScreenSize } from './ScreenSize';
import { useScreenSize } from './useScreenSize';

type Props = { lt?: ScreenSize; gt?: ScreenSize; eq?: ScreenSize; children?: ReactNode };

const ORDER = Object.values(ScreenSize);

/** Draws its children from `gt` up to `lt`, both included, or at `eq` alone. */
export function Display({ lt, gt, eq, children }: Props) {
  const size = useScreenSize();
  const rank = ORDER.indexOf(size);
  const shown =
    (!lt || rank <= ORDER.indexOf(lt)) && (!gt || rank >= ORDER.indexOf(gt)) && (!eq || size === eq);
  return shown ? children : null;
}
