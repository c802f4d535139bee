import type { TooltipPlacement } from './TooltipPlacement';

export type Rect = { x: number; y: number; width: number; height: number };
type Size = { width: number; height: number };
export type TooltipSide = 'TOP' | 'BOTTOM' | 'LEFT' | 'RIGHT';

type Input = {
  placement: TooltipPlacement;
  anchor: Rect;
  bubble: Size;
  window: Size;
  /** The space between anchor and bubble, which holds the pointer. */
  gap: number;
};

/** The space that a tip keeps to the window's edges. */
export const WINDOW_MARGIN = 8;
/** The least distance between the bubble's corner and the pointer's middle. */
const POINTER_INSET = 16;

const OPPOSITE = { TOP: 'BOTTOM', BOTTOM: 'TOP', LEFT: 'RIGHT', RIGHT: 'LEFT' } as const;

/**
 * A tip's place in window coordinates, and the pointer's place along its edge, at the anchor's middle. A side
 * without room gives way to the opposite one, then to below and above.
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
