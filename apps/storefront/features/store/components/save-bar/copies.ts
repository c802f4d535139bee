export const COPIES = {
  STICKY_TITLE: 'Found this website interesting? Save & access it later on the Brenzo App',
  SAVE: 'Save',
};

/** In parts of the bar's size. */
export const GRADIENT_LOCATIONS_START = { x: 0, y: 0 };
export const GRADIENT_LOCATIONS_END = { x: 1, y: 0 };
