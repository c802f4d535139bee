export function prefixWithString(text: string, prefix = 'FV') {
  return text ? `${prefix}-${text}` : text;
}
