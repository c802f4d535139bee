export const TEST_IDS = { pay_now: 'pay_now' };
