/** A phone's keyboard stays open by itself; the browser's version needs a hidden field. */
export const createGlobalInput = () => {};
export const focusOnGlobalInput = () => {};
