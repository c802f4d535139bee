/** A browser opens its keyboard by itself. */
export const openKeyboard = undefined;
