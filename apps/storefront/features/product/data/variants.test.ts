import { isVariantAvailable, variantWithValues } from './variants';

const OPTIONS = [
  { name: 'size', displayName: 'Size', values: ['S', 'M'] },
  { name: 'colour', displayName: 'Colour', values: ['Red', 'Blue'] },
];
const variant = (size: string, colour: string, available = true) => ({
  id: `${size}-${colour}`,
  optionValueMap: { size, colour },
  available,
});
const VARIANTS = [variant('S', 'Red'), variant('S', 'Blue', false), variant('M', 'Red')];
const canChoose = (optionName: string, variantName: string, selectedVariants?: Record<string, string>) =>
  isVariantAvailable({
    options: OPTIONS,
    variantDetails: VARIANTS,
    optionName,
    variantName,
    selectedVariants,
  });

it('offers what can be bought with the first choice', () => {
  const small = { size: 'S', colour: 'Red' };
  expect(canChoose('colour', 'Blue')).toBe(true);
  expect(canChoose('colour', 'Blue', small)).toBe(false);
  expect(canChoose('colour', 'Blue', { size: 'M', colour: 'Red' })).toBe(false);
  expect(canChoose('size', 'M', small)).toBe(true);
});

it('finds a variant by all its values, in whatever order they were chosen', () => {
  expect(variantWithValues(VARIANTS, { colour: 'Red', size: 'M' })?.id).toBe('M-Red');
  expect(variantWithValues(VARIANTS, { size: 'M' })).toBeUndefined();
  expect(variantWithValues(VARIANTS, { size: 'M', colour: 'Blue' })).toBeUndefined();
});
