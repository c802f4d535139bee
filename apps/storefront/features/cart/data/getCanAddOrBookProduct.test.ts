import { CART_RULE_COPIES, getCanAddOrBookProduct } from './getCanAddOrBookProduct';

const { PRICE_ERROR, CUSTOM_CART_PRESENT, SINGLE_QUANTITY, SINGLE_SERVICE_ONLY } = CART_RULE_COPIES;
const mug = { id: 'mug', quantity: 1 };
const course = { id: 'course', quantity: 1, productType: 'DIGITAL' } as const;

it.each([
  { name: 'a mug without a price', product: { ctaState: 'ADD' }, says: PRICE_ERROR },
  { name: 'a choice of mugs without a price', product: { ctaState: 'SHOW_VARIANTS' } },
  { name: 'a free course', product: { productType: 'DIGITAL' } },
  { name: 'another mug', product: { productId: 'mug' }, cartItems: [mug] },
  { name: 'a vase beside a mug', product: { productId: 'vase' }, cartItems: [mug] },
  {
    name: 'a course twice',
    product: { productId: 'course', productType: 'DIGITAL' },
    cartItems: [course],
    says: SINGLE_QUANTITY,
  },
  {
    name: 'a mug beside a course',
    product: { productId: 'mug' },
    cartItems: [course],
    says: SINGLE_SERVICE_ONLY,
  },
  {
    name: 'an appointment beside another',
    product: { productType: 'APPOINTMENT' },
    cartItems: [{ ...course, productType: 'APPOINTMENT' }],
    says: SINGLE_SERVICE_ONLY,
  },
  {
    name: 'anything beside what was made to order',
    product: { productId: 'mug' },
    cartItems: [{ ...mug, custom: true }],
    says: CUSTOM_CART_PRESENT,
  },
] as const)(
  '$name',
  ({ product, cartItems, says }: { product: object; cartItems?: readonly (typeof mug)[]; says?: string }) => {
    const { canAdd, prefixText } = getCanAddOrBookProduct({ ...product, cartItems });
    expect([canAdd, prefixText || undefined]).toEqual([!says, says]);
  },
);
