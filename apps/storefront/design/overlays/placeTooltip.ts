import type { TooltipPlacement } from './TooltipPlacement';

export type Rect = { x: number; y: number; width: number; height: number };
type Size = { width: number; height: number };
export type TooltipSide = 'TOP' | 'BOTTOM' | 'LEFT' | 'RIGHT';

type Input = {
  placement: TooltipPlacement;
  anchor: Rect;
  bubble: Size;
  window: Size;
  /** Between anchor and bubble; the pointer stands there. */
  gap: number;
};

/** What a tip keeps free at the window's edges. */
export const WINDOW_MARGIN = 8;
/** How near to the bubble's corner the pointer's middle can come. */
const POINTER_INSET = 16;

const OPPOSITE = { TOP: 'BOTTOM', BOTTOM: 'TOP', LEFT: 'RIGHT', RIGHT: 'LEFT' } as const;

/**
 * Where a tip goes, in window coordinates, and where along its edge the pointer meets the anchor's middle.
 * A side without room gives way to the opposite one, then to below and above.
 */
export function placeTooltip({ placement, anchor, bubble, window, gap }: Input) {
  const [wanted, alignment] = placement.split('_') as [TooltipSide, 'START' | 'END' | undefined];

  const room: Record<TooltipSide, number> = {
    TOP: anchor.y - gap - bubble.height,
    BOTTOM: window.height - (anchor.y + anchor.height) - gap - bubble.height,
    LEFT: anchor.x - gap - bubble.width,
    RIGHT: window.width - (anchor.x + anchor.width) - gap - bubble.width,
  };
  const choices: TooltipSide[] = [wanted, OPPOSITE[wanted], 'BOTTOM', 'TOP'];
  const side = choices.find(choice => room[choice] >= WINDOW_MARGIN) ?? wanted;
  const isUpright = side === 'TOP' || side === 'BOTTOM';

  const along = (start: number, length: number, size: number, limit: number) => {
    const middle = start + length / 2;
    const aligned = {
      START: Math.min(start, middle - POINTER_INSET),
      END: Math.max(start + length, middle + POINTER_INSET) - size,
      MIDDLE: middle - size / 2,
    }[alignment ?? 'MIDDLE'];
    const position = within(aligned, WINDOW_MARGIN, limit - WINDOW_MARGIN - size);
    const inset = Math.min(POINTER_INSET, size / 2);
    return { position, pointer: within(middle - position, inset, size - inset) };
  };

  const { position, pointer } = isUpright
    ? along(anchor.x, anchor.width, bubble.width, window.width)
    : along(anchor.y, anchor.height, bubble.height, window.height);
  const across = {
    TOP: room.TOP,
    BOTTOM: anchor.y + anchor.height + gap,
    LEFT: room.LEFT,
    RIGHT: anchor.x + anchor.width + gap,
  }[side];

  return { side, pointer, left: isUpright ? position : across, top: isUpright ? across : position };
}

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));
