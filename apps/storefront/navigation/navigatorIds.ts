/** The ids by which a screen finds a navigator above it: `navigation.getParent(StoreNavigatorId)`. */
export const DorivNavigatorId = 'DorivNavigation';
export const StoreNavigatorId = 'StoreNavigation';
export const StoreHomeNavigatorId = 'StoreHomeNavigation';
