import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { CheckboxGroup } from './CheckboxGroup';
import { RadioGroup } from './RadioGroup';
import { VerticalNavigation } from './VerticalNavigation';

const OPTIONS = [
  { id: 'rating', parentId: 'sort', label: 'Rating' },
  { id: 0, parentId: 'sort', label: 'No id' },
  { id: 'lost', label: 'No group' },
  null,
  { id: 'distance', parentId: 'sort', label: 'Distance', isSelected: true },
  { id: 'price', parentId: 'sort', label: 'Price', isSelected: false },
];
const Mark = (_props: { item?: unknown; isSelected?: boolean }) => <View testID="left" />;

const groups = [
  // A radio option can also say itself that it is selected.
  {
    name: 'RadioGroup',
    Group: RadioGroup as typeof CheckboxGroup,
    role: 'radio',
    marked: ['Distance', 'Price'],
  },
  { name: 'CheckboxGroup', Group: CheckboxGroup, role: 'checkbox', marked: ['Price'] },
] as const;

describe.each(groups)('$name', ({ Group, role, marked }) => {
  it('draws what can be chosen, marked as the map says, and hands back what is pressed', async () => {
    const onItemPress = jest.fn();
    await render(
      <Group items={OPTIONS} selectedFilterMap={{ sort: { price: true } }} onItemPress={onItemPress} />,
    );
    expect(screen.getAllByRole(role)).toHaveLength(3);
    const drawn = screen.getAllByRole(role, { checked: true });
    expect(drawn).toHaveLength(marked.length);
    for (const name of marked) expect(screen.getByRole(role, { name, checked: true })).toBeTruthy();

    await fireEvent.press(screen.getByText('Distance'));
    expect(onItemPress).toHaveBeenCalledWith(OPTIONS[4], 4);
  });

  const labels = [
    { label: 'Pure Veg <icon>', left: <Mark />, texts: ['Pure', 'Veg'], icons: 1 },
    { label: 'Pure Veg <icon>', left: undefined, texts: ['Pure', 'Veg'], icons: 0 },
    { label: 'Pure Veg<icon>', left: <Mark />, texts: ['Pure', 'Veg<icon>'], icons: 0 },
    { label: 'Pure Veg', left: <Mark />, texts: ['Pure Veg'], icons: 1 },
  ];
  it.each(labels)('draws "$label" with $icons icons', async ({ label, left, texts, icons }) => {
    await render(<Group items={[{ id: 1, parentId: 1, label }]} leftComponent={left} />);
    expect(screen.getAllByTestId('text-container').map(({ props }) => props.children)).toEqual(texts);
    expect(screen.queryAllByTestId('left')).toHaveLength(icons);
  });
});

it('tells which category was pressed, and marks the one whose id is the same', async () => {
  const onChangeSelectedItem = jest.fn();
  const items = ['Quick', 'Sort', 'Cuisines'].map((label, index) => ({ id: String(index), label }));
  const navigation = (selectedItemID: string | number) => (
    <VerticalNavigation {...{ items, selectedItemID, onChangeSelectedItem }} />
  );
  await render(navigation(1));
  expect(screen.queryAllByRole('tab', { selected: true })).toHaveLength(0);
  await screen.rerender(navigation('1'));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Sort');

  await fireEvent.press(screen.getByText('Cuisines'));
  expect(onChangeSelectedItem).toHaveBeenCalledWith(2, '2');
});
