/**
 * `encodeURIComponent` for texts from outside. That function throws for half a surrogate pair, which is
 * replaced here, as not every phone's engine has `toWellFormed`.
 */
export const encodeUrlPart = (text: string) =>
  encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));
