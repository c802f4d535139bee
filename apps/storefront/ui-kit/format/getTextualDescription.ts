import { decodeEntities, isHtml, visibleText } from './visibleText';

/** The plain text of a product description, which may be HTML, stored as a JSON text or not. */
export function getTextualDescription(description?: string | null) {
  if (!description?.trim()) return '';
  return isHtml(description) ? visibleText(decoded(description)) : decodeEntities(description);
}

function decoded(text: string) {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'string' ? value : text;
  } catch {
    return text;
  }
}
