export const white = '#ffffff';
export const black = '#000000';
