import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { RowsNearby } from './RowsNearby';

// Tests lay nothing out, so they decide themselves which group is near.
const mockInView = (props: ViewProps) => <View {...props} testID="group" />;
jest.mock('@storefront/ui-kit/viewport/InView', () => ({
  InView: (props: ViewProps) => mockInView(props),
}));

const group = (at: number) => screen.getAllByTestId('group').at(at) as never;
const heightOf = (at: number) =>
  StyleSheet.flatten(screen.getAllByTestId('group').at(at)?.props.style).height;
const bringNear = (at: number, isNear: boolean) => fireEvent(group(at), 'change', isNear);
const layOut = (at: number, height: number) =>
  fireEvent(group(at), 'layout', { nativeEvent: { layout: { height } } });
const rows = () => screen.queryAllByText(/^row/).map(({ children }) => children.join(''));

it('draws what is near, and leaves to other rows the room that they took', async () => {
  const onMeasured = jest.fn();
  await render(
    <RowsNearby
      rows={Array.from({ length: 60 }, (_, at) => at)}
      rowHeight={100}
      onMeasured={onMeasured}
      renderRow={row => <Text key={row}>{`row ${row}`}</Text>}
    />,
  );
  expect(rows()).toEqual(['row 0', 'row 1', 'row 2', 'row 3', 'row 4']);
  await layOut(1, 600);
  expect(onMeasured).toHaveBeenCalledWith(120);

  // The last group has ten rows; when near, it is split into two of five.
  expect(heightOf(-1)).toBe(1000);
  await bringNear(-1, true);
  expect(heightOf(-1)).toBe(500);
  await bringNear(-1, true);
  expect(rows().slice(5)).toEqual(['row 55', 'row 56', 'row 57', 'row 58', 'row 59']);

  await layOut(-1, 700);
  await layOut(-3, 1200);
  await bringNear(-3, false);
  expect(heightOf(-1)).toBe(1200);
  await bringNear(-1, true);
  expect(heightOf(-1)).toBe(700);
  expect(rows()).toHaveLength(5);
});
