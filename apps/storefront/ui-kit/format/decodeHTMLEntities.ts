/** In the order in which they are replaced: an "&amp;" may still become one of those below it. */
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

/** A plain text that a server has escaped; other entities stay as they are. */
export const decodeHTMLEntities = (text = '') =>
  ENTITIES.reduce((decoded, [entity, character]) => decoded.replaceAll(entity, character), text);
