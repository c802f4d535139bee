import { analyticsContext } from './analyticsContext';

it.each([
  { name: 'a screen without params', params: undefined, context: '""' },
  { name: 'ids', params: { id: '5', slug: 'lamp-house' }, context: '{"id":"5","slug":"lamp-house"}' },
  { name: 'not a phone number', params: { phoneNumber: '98', step: 2 }, context: '{"step":2}' },
  {
    name: 'not the key of a guest’s order, also on the way into a store',
    params: {
      initialPath: '/order/5?a=1&orderKey=secret&b=2',
      path: '/?orderKey=secret',
      nested: { orderKey: 'secret' },
    },
    context: '{"initialPath":"/order/5?a=1&&b=2","path":"/?","nested":{}}',
  },
])('holds $name', ({ params, context }) => {
  expect(analyticsContext(params)).toBe(context);
});
