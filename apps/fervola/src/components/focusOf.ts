import { type SmartListViewState, SmartListViewStates } from './SmartListViewStates';

/**
 * Of neighbouring restaurants only the first one in view plays its pictures, and none does while another screen lies
 * over the list.
 */
export function focusOf(viewState: SmartListViewState, isScreenInFront: boolean, isAfterRestaurant: boolean) {
  const { PRIMARY_FOCUS, SECONDARY_FOCUS, UNFOCUSSED } = SmartListViewStates;
  if (!isScreenInFront) return UNFOCUSSED;
  return viewState === SECONDARY_FOCUS && !isAfterRestaurant ? PRIMARY_FOCUS : viewState;
}
