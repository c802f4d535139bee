export const SHADOW_COLOR = '#02060C';
export const SHADOW_OPACITY = 0.12;
export const HIGHEST_LEVEL = 24;

export const elevationLevel = (elevation: number) => Math.min(Math.max(elevation, 0), HIGHEST_LEVEL);
