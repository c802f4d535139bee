/** For whoever must do something and has nothing to do. */
export const EmptyFunction = () => {};
