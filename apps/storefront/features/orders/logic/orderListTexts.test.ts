import { getOrderItemsTitle } from '../data/getOrderItemsTitle';
import { type OrderLine, orderOf, type ReturnRecord } from '../data/Order';
import { useItemsGist } from './itemsGist';
import { getOrderListInfo, getReturnOrderStatusesTextMap, getStatusProgress } from './orderListTexts';

const line = (name: string, item: Partial<OrderLine['item']> = {}): OrderLine => ({
  quantity: 1,
  item: { id: name, name, ...item },
});

it('tells who brings an order only when that is known', () => {
  expect(getOrderListInfo('IN_TRANSIT', 'Kiln')?.subTitle).toBe('Kiln has shipped your order');
  expect(getOrderListInfo('IN_TRANSIT', 'Kiln', 'PHYSICAL', 'Kite')?.subTitle).toMatch(/ via Kite$/);
  expect(getOrderListInfo('DELIVERED', 'Kiln', 'PHYSICAL', 'Kite')?.subTitle).toBe('via Kite ');
});

it('lets a type’s own words win, and falls back on the general ones', () => {
  expect(getOrderListInfo('PENDING', 'Kiln', 'PLAN')?.title).toBe('Waiting for Confirmation');
  expect(getOrderListInfo('PENDING', 'Kiln', 'DIGITAL')?.title).toBe('Order confirmation pending');
  expect(getStatusProgress('IN_TRANSIT')).toEqual({ fillWidth: 0.8, type: 'success' });
  expect(getStatusProgress('IN_TRANSIT', 'APPOINTMENT')).toBeUndefined();
});

it.each<{ returned: number; request: ReturnRecord; text: string }>([
  { returned: 2, request: { status: 'PENDING' }, text: 'Return Requested (2/3 items)' },
  { returned: 3, request: { status: 'PENDING' }, text: 'Return Requested' },
  { returned: 3, request: { status: 'CLOSED' }, text: 'Closed request' },
  {
    returned: 3,
    request: { status: 'REJECTED', statusUpdatedAt: new Date(2026, 2, 5, 9).getTime() / 1000 },
    text: 'Rejected request: Mar 5, 09:00 AM',
  },
])('tells of a return: “$text”', ({ returned, request, text }) => {
  const items = [line('A'), line('B'), line('C')];
  const order = orderOf({
    id: '1',
    status: 'DELIVERED',
    items,
    returnDetails: { order: { ...request, items: items.slice(0, returned) } },
  });
  expect(getReturnOrderStatusesTextMap(order)[request.status ?? '']).toBe(text);
});

it('sums up what was ordered', () => {
  const mug = line('Mug', { variantOptionValues: ['Red', 'L'] });
  expect(getOrderItemsTitle([mug, line('B'), line('C')], true)).toBe('Mug (Red • L) and 2 more');
  expect(getOrderItemsTitle([])).toBe('');

  const meeting = line('Talk', { productDuration: { value: 30, unit: 'MINS' } });
  const start = new Date(2026, 2, 5, 10, 30).getTime() / 1000;
  expect(useItemsGist([{ ...meeting, slot: { start } }], 'APPOINTMENT')).toEqual({
    title: 'Talk x 1',
    subtitle: 'Booked for Mar 5, 10:30 AM , 30 MINS',
  });
  expect(useItemsGist([meeting], 'APPOINTMENT').subtitle).toBe('30 MINS');
});
