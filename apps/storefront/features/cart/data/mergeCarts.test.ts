import type { LocalCart, LocalCartItem } from './LocalCart';
import { mergeCarts } from './mergeCarts';

const cart = (lines: Record<string, number>, productType?: LocalCartItem['productType']): LocalCart => ({
  items: Object.entries(lines).map(([id, quantity]) => ({ id, quantity, productType })),
});

it.each([
  {
    name: 'takes up what another phone did',
    base: { mug: 1 },
    local: { mug: 1 },
    server: { vase: 2 },
    merged: { vase: 2 },
  },
  {
    name: 'adds what is new here',
    base: {},
    local: { mug: 1 },
    server: { vase: 2 },
    merged: { vase: 2, mug: 1 },
  },
  {
    name: 'takes out what went here',
    base: { mug: 1 },
    local: {},
    server: { mug: 2, vase: 1 },
    merged: { vase: 1 },
  },
  {
    name: 'counts a step once that both know',
    base: { mug: 1 },
    local: { mug: 3 },
    server: { mug: 3 },
    merged: { mug: 3 },
  },
  {
    name: 'lets the phone in hand settle a quarrel',
    base: { mug: 2 },
    local: { mug: 1 },
    server: { mug: 5 },
    merged: { mug: 1 },
  },
])('$name', ({ base, local, server, merged }) => {
  expect(mergeCarts(cart(base as never), cart(local as never), cart(server as never)).items).toEqual(
    cart(merged as never).items,
  );
});

it('knows by what it told without an answer what is news', () => {
  const base = { ...cart({}), told: { items: cart({ mug: 2 }).items, appliedCoupon: 'TEN' } };
  const server = { ...cart({ mug: 2 }), appliedCoupon: 'TEN' };
  expect(mergeCarts(base, cart({}), server)).toMatchObject({ items: [], appliedCoupon: undefined });
});

it('never mixes kinds by itself, and leaves a mixed cart that the server has made', () => {
  const mug = cart({ mug: 1 });
  const lesson = cart({ lesson: 1 }, 'APPOINTMENT');
  const both = { items: [...mug.items, ...lesson.items] };
  expect(mergeCarts(cart({}), lesson, mug).items).toEqual(lesson.items);
  expect(mergeCarts(cart({}), cart({}), both).items).toEqual(both.items);
});
