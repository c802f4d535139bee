/** A phone's keyboard stays open by itself; see the browser's side. */
export const createGlobalInput = () => {};
export const focusOnGlobalInput = () => {};
