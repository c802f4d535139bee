import { pollTransaction } from './pollTransaction';

const is = (transactionStatus: string) => ({ transactionStatus, referenceId: '7' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const poll = (ask: jest.Mock, duration = 15_000, isWanted = () => true) =>
  pollTransaction(ask, duration, isWanted);

it('asks until the payment is settled, whatever fails meanwhile', async () => {
  const ask = jest
    .fn()
    .mockResolvedValueOnce(is('PENDING'))
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(is('SUCCESS'));
  const state = poll(ask);
  await jest.advanceTimersByTimeAsync(6000);
  expect(await state).toEqual(is('SUCCESS'));
  expect(ask).toHaveBeenCalledTimes(3);
});

it('asks once more when the phone slept until the time was over', async () => {
  const ask = jest.fn().mockResolvedValueOnce(is('PENDING')).mockResolvedValue(is('SUCCESS'));
  const state = poll(ask);
  await jest.advanceTimersByTimeAsync(0);
  jest.setSystemTime(Date.now() + 600_000);
  await jest.advanceTimersByTimeAsync(4000);
  expect(await state).toEqual(is('SUCCESS'));
});

it('gives up in time, and stops when nobody waits any more', async () => {
  const ask = jest.fn().mockResolvedValue(is('PENDING'));
  const state = poll(ask);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await state).toEqual(is('PENDING'));

  ask.mockClear();
  poll(ask, 15_000, () => false);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ask).toHaveBeenCalledTimes(1);
});

it('fails when nothing was ever heard', async () => {
  const state = poll(jest.fn().mockRejectedValue(new Error('No network')), 3000);
  const failure = expect(state).rejects.toThrow('Failed to confirm the payment transaction');
  await jest.advanceTimersByTimeAsync(10_000);
  await failure;
});
