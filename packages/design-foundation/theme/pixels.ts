/** The number in a theme text such as "13px". */
export const pixels = (text: string) => Number.parseFloat(text);
