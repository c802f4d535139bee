import { WINDOW_HEIGHT, WINDOW_WIDTH } from '../constants';

type Dimension = { type?: string | null; value?: number | null; reference?: string | null };
export type ServerDimensions = { height?: Dimension | null; width?: Dimension | null };

const isAbsolute = ({ type }: Dimension) => type === 'TYPE_ABSOLUTE';

/** Lays the server's sizes over the given ones; a relative size is a part of the window. */
export function getWidthHeightStyles<Style extends { height?: unknown; width?: unknown }>(
  style: Style,
  { height, width }: ServerDimensions = {},
) {
  const sizes: { height?: number; width?: number } = {};
  if (height) {
    const isOfWidth = height.reference === 'RELATIVE_DIMENSION_REFERENCE_WIDTH';
    const whole = isAbsolute(height) ? 1 : isOfWidth ? WINDOW_WIDTH : WINDOW_HEIGHT;
    sizes.height = (height.value || 1) * whole;
  }
  if (width?.value) sizes.width = width.value * (isAbsolute(width) ? 1 : WINDOW_WIDTH);
  return { ...style, ...sizes };
}
