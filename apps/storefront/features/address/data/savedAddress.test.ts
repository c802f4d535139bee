import { displayAddressNameAndIcon } from './displayAddressNameAndIcon';
import { getFormattedAddress } from './getFormattedAddress';

describe('getFormattedAddress', () => {
  it.each([
    { name: 'all lines', address: 'S', addressLine2: 'T', formattedAddress: 'F', text: 'S, T F' },
    { name: 'no second line', address: 'S', addressLine2: '', formattedAddress: 'F', text: 'S, F' },
    { name: 'the street alone', address: 'S', text: 'S, ' },
    { name: 'nothing', text: '' },
  ])('joins $name', ({ text, ...address }) => {
    expect(getFormattedAddress({ id: 1, ...address })).toBe(text);
  });
});

describe('displayAddressNameAndIcon', () => {
  it.each([
    { tags: ['Work'], annotations: ['Home'], shown: ['Work', 'Suitcase', 'SuitcaseFilled'] },
    { tags: ['Work'], displayName: 'Office', shown: ['Office', 'Suitcase', 'SuitcaseFilled'] },
    { tags: [], annotations: ['HOME'], shown: ['HOME', 'NewHome', 'NewHomeFilled'] },
    { annotations: ['constructor'], shown: ['constructor', 'Navigation', 'NavigationFilled'] },
    { tags: [], annotations: [], displayName: '', shown: ['Other', 'Navigation', 'Navigation'] },
  ])('$tags, $annotations, $displayName → $shown', ({ shown, ...address }) => {
    const plain = displayAddressNameAndIcon({ id: 1, ...address });
    const filled = displayAddressNameAndIcon({ id: 1, ...address }, true);
    expect([plain.addressTag, plain.icon, filled.icon]).toEqual(shown);
  });
});
