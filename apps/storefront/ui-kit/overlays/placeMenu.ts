export type Place = { pageX: number; pageY: number };
type Size = { width: number; height: number };

/** The distance that a menu keeps from the window's edges. */
const WINDOW_MARGIN = 16;

/** Places a menu's corner on its anchor's, or as near as the window's right and bottom edges allow. */
export const placeMenu = (anchor: Place, menu: Size, window: Size) => ({
  left: Math.min(anchor.pageX, window.width - WINDOW_MARGIN - menu.width),
  top: Math.min(anchor.pageY, window.height - WINDOW_MARGIN - menu.height),
});
