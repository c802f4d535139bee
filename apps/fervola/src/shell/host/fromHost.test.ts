import { fromHost, recordFromHost } from './fromHost';

it('finds nothing where the host sends null', () => {
  expect(fromHost(null)).toBeUndefined();
  const told = { headers: { token: null, tid: 't' }, place: null, isNew: false, name: '' };
  expect(fromHost(told)).toStrictEqual({ headers: { tid: 't' }, isNew: false, name: '' });
  expect(recordFromHost('{"orderId":"7","subpage":null}')).toStrictEqual({ orderId: '7' });
});

it.each(['', 'paid', 'null', '7'])('makes nothing of the unreadable text "%s"', text => {
  expect(recordFromHost(text)).toBeUndefined();
});
