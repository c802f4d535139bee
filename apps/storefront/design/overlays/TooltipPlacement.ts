/** The side of the child on which a tip stands; the second word says which edges are aligned. */
export const TooltipPlacement = {
  TOP: 'TOP',
  TOP_START: 'TOP_START',
  TOP_END: 'TOP_END',
  BOTTOM: 'BOTTOM',
  BOTTOM_START: 'BOTTOM_START',
  BOTTOM_END: 'BOTTOM_END',
  LEFT: 'LEFT',
  LEFT_START: 'LEFT_START',
  LEFT_END: 'LEFT_END',
  RIGHT: 'RIGHT',
  RIGHT_START: 'RIGHT_START',
  RIGHT_END: 'RIGHT_END',
} as const;

export type TooltipPlacement = keyof typeof TooltipPlacement;
