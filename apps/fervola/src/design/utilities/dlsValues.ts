// `Text` takes null, not an empty name, for "no colour or variant of its own".

export const getDlsColor = (color?: string | null) => color || null;
export const getDlsVaraint = (variant?: string | null) => variant || null;
