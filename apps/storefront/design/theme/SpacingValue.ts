export const SpacingValue = {
  'space-xxx-small': 2,
  'space-xx-small': 4,
  'space-x-small': 8,
  'space-small': 12,
  'space-medium': 16,
  'space-large': 20,
  'space-x-large': 24,
  'space-xx-large': 32,
} as const;

export type SpacingKey = keyof typeof SpacingValue;

/** An inset in layout units, or the name of a step. */
export type Spacing = number | SpacingKey;

export const spacingOf = (spacing: Spacing | undefined) =>
  typeof spacing === 'string' ? SpacingValue[spacing] : spacing;
