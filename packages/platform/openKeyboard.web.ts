/** A browser needs no telling. */
export const openKeyboard = undefined;
