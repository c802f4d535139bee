import AsyncStorage from '@react-native-async-storage/async-storage';
import { lastPaymentsDataVariable } from './clientState';
import { publishRecentPayment } from './recentPayment';

const NOW = 1_800_000_000_000;
const HOUR = 3_600_000;
const payment = (age: number) => ({ orderId: '7', restaurantName: 'Neem House', timestamp: NOW - age });

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  lastPaymentsDataVariable(undefined);
});

describe('the stored payment', () => {
  it.each([
    { name: 'is shown until its time is up', stored: JSON.stringify(payment(HOUR)), isShown: true },
    { name: 'is dropped after that', stored: JSON.stringify(payment(HOUR + 1)), isShown: false },
    { name: 'is dropped without a time', stored: '{"orderId":"7"}', isShown: false },
    { name: 'is dropped when it is none', stored: '{"orderId', isShown: false },
  ])('$name', async ({ stored, isShown }) => {
    await AsyncStorage.setItem('recentPayment', stored);
    await publishRecentPayment(HOUR, () => true);
    expect(Boolean(lastPaymentsDataVariable())).toBe(isShown);
    expect(await AsyncStorage.getItem('recentPayment')).toBe(isShown ? stored : null);
  });
});
