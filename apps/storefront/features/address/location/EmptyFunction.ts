/** A callback that does nothing. */
export const EmptyFunction = () => {};
