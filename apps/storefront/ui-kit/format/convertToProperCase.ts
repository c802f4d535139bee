/** "my home" → "My Home"; capital letters stay. */
export const convertToProperCase = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
