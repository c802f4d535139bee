import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { DropdownChip } from './DropdownChip';
import { InlineChip } from './InlineChip';
import { placeList } from './placeList';

const SORTS = [
  { id: 'relevance', parentId: 'sort', label: 'Relevance' },
  { id: 'rating', parentId: 'sort', label: 'Rating' },
];

describe('DropdownChip', () => {
  it('closes its list before it hands on the choice', async () => {
    const calls: unknown[] = [];
    await render(
      <DropdownChip
        isDropdownOpen
        dropdownList={SORTS}
        onDropdownClose={() => calls.push('close')}
        onDropdownSelect={item => calls.push(item)}
      />,
    );
    await fireEvent.press(screen.getByText('Rating'));
    expect(calls).toEqual(['close', SORTS[1]]);
  });

  it.each([true, false])('closes on a press beside the options: %s', async closeOnOverlayClick => {
    const onDropdownClose = jest.fn();
    await render(<DropdownChip isDropdownOpen {...{ closeOnOverlayClick, onDropdownClose }} />);
    await fireEvent.press(screen.getByTestId('dropdown'));
    expect(onDropdownClose).toHaveBeenCalledTimes(closeOnOverlayClick ? 1 : 0);
  });

  it.each([
    { name: 'a choice', item: { selected: true }, ground: '#F0F0F5' },
    { name: 'the default', item: { selected: true, defaultSelection: true }, ground: '#FFFFFF' },
    { name: 'nothing', item: undefined, ground: '#FFFFFF' },
  ])('stands on $ground for $name', async ({ item, ground }) => {
    await render(<DropdownChip selectedSortItem={item} />);
    const { backgroundColor } = StyleSheet.flatten(screen.getByTestId('dropdownButton').props.style);
    expect(backgroundColor).toBe(ground);
  });

  const screenSize = { width: 360, height: 800 };
  it.each([
    { name: 'below its top edge', chip: { x: 20, y: 100, h: 36 }, height: 200, left: 20, top: 100 },
    { name: 'up to its lower edge', chip: { x: 20, y: 700, h: 36 }, height: 200, left: 20, top: 536 },
    { name: 'from the top when long', chip: { x: 20, y: 400, h: 36 }, height: 600, left: 20, top: 0 },
    { name: 'inside the right edge', chip: { x: 150, y: 100, h: 36 }, height: 200, left: 108, top: 100 },
    {
      name: 'nowhere before it is measured',
      chip: { x: -1000, y: -1000, h: 0 },
      height: 0,
      left: -1000,
      top: -1000,
    },
  ])('places its list $name', ({ chip, height, left, top }) => {
    expect(placeList(chip, { width: 240, height }, screenSize)).toEqual({ left, top });
  });
});

describe('InlineChip', () => {
  it.each([
    { label: 'Pure Veg', isBaseChip: false, closes: 1 },
    { label: 'Pure Veg', isBaseChip: true, closes: 0 },
    { label: 'Veg <icon>', isBaseChip: true, closes: 1 },
  ])('selected as "$label", base $isBaseChip: $closes close marks', async ({ closes, ...props }) => {
    await render(<InlineChip {...props} isSelected />);
    expect(screen.queryAllByTestId('icon', { includeHiddenElements: true })).toHaveLength(closes);
  });

  it.each([
    { role: 'checkbox', isTab: false, state: { checked: true } },
    { role: 'tab', isTab: true, state: { selected: true } },
  ])('is a $role to screen readers, with its state', async ({ role, isTab, state }) => {
    await render(<InlineChip label="Pure Veg" isTab={isTab} isSelected />);
    expect(screen.getByRole(role, { name: 'Pure Veg', ...state })).toBeTruthy();
  });

  it('hands its label to the press', async () => {
    const onPress = jest.fn();
    await render(<InlineChip label="Pure Veg" onPress={onPress} />);
    await fireEvent.press(screen.getByTestId('inline-chip'));
    expect(onPress).toHaveBeenCalledWith('Pure Veg');
  });
});
