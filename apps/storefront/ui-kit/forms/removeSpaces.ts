export const removeSpaces = (text: string) => text.replace(/\s/g, '');
