import { addressBottomSheetState } from './addressBottomSheetState';

const HOME = { id: 501, address: '14, Neem House', formattedAddress: 'Indiranagar', tags: ['Home'] };

describe('addressBottomSheetState', () => {
  it.each([
    { name: 'no address', list: 0, says: 'Add an address|For delivery of this order|Add new address|true' },
    {
      name: 'one to choose',
      list: 1,
      says: 'Select delivery address|You have 1 saved address|Select address|true',
    },
    {
      name: 'a chosen one that lacks something',
      address: HOME,
      list: 2,
      says: 'Select delivery address|You have 2 saved addresses|Select address|false',
    },
    {
      name: 'one out of reach, whatever it lacks',
      address: { ...HOME, serviceabilityType: 'UNSERVICEABLE' },
      list: 2,
      says: 'Select another address|For delivery of this order|Select another address|',
    },
    {
      name: 'one to deliver to',
      address: HOME,
      isComplete: true,
      list: 2,
      says: 'Home|14, Neem House, Indiranagar|Proceed to payment|true',
    },
  ])('tells of $name', ({ address = null, isComplete = false, list, says }) => {
    const state = addressBottomSheetState({ address, isComplete, addressListLength: list });
    expect([state.TITLE, state.DESCRIPTION, state.CTA_TEXT, state.IS_VALID_ADDRESS].join('|')).toBe(says);
  });
});
