/** "500 off" → "500" */
export function getAmountValue(text?: string | null) {
  return text?.split(' ')[0] ?? '';
}
