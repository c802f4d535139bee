/** How much of the diner's attention a row has. */
export const SmartListViewStates = {
  /** The first row in view. */
  PRIMARY_FOCUS: 'PRIMARY_FOCUS',
  SECONDARY_FOCUS: 'SECONDARY_FOCUS',
  UNFOCUSSED: 'UNFOCUSSED',
} as const;
export type SmartListViewState = (typeof SmartListViewStates)[keyof typeof SmartListViewStates];
