// The server writes an empty name where it has no choice of its own.

export const getDlsColor = (color?: string | null) => color || null;
export const getDlsVaraint = (variant?: string | null) => variant || null;
