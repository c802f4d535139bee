/** Decodes percent escapes; a text that can't be decoded is returned as it is. */
export function getDecodedValue(text?: string | null) {
  try {
    return decodeURI(text ?? '');
  } catch {
    return text ?? '';
  }
}
