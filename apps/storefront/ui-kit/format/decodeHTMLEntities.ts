/** In the order of replacement: an "&amp;" may become the start of another entity further down. */
const ENTITIES = [
  ['&quot;', '"'],
  ['&nbsp;', ' '],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&amp;', '&'],
  ['&apos;', "'"],
  ['&cent;', '¢'],
  ['&pound;', '£'],
  ['&yen;', '¥'],
  ['&euro;', '€'],
  ['&copy;', '©'],
  ['&reg;', '®'],
] as const;

/** Decodes a plain text that a server has escaped; unknown entities stay. */
export const decodeHTMLEntities = (text = '') =>
  ENTITIES.reduce((decoded, [entity, character]) => decoded.replaceAll(entity, character), text);
