/**
 * `encodeURIComponent` for texts from outside: it fails on half a character, which becomes a replacement character.
 * (Not every phone's engine has `toWellFormed`.)
 */
export const encodeUrlPart = (text: string) =>
  encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));
