/** A text's own colour in each colour mode. */
export const getCustomFontColor = (light: string, dark: string) => ({ light, dark });
