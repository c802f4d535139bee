/** "my home" as "My Home"; what is written large stays so. */
export const convertToProperCase = (text: string) =>
  text
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
