/** The text without its percent escapes; one that can't be decoded stays readable as it came. */
export function getDecodedValue(text?: string | null) {
  try {
    return decodeURI(text ?? '');
  } catch {
    return text ?? '';
  }
}
