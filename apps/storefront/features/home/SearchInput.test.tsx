import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SearchInput } from './SearchInput';

const onSubmit = jest.fn();

function Search({ text: first }: { text: string }) {
  const [text, setText] = useState(first);
  return (
    <SearchInput
      searchText={text}
      onChangeText={setText}
      clearSearch={() => setText('')}
      onBackPress={() => {}}
      onSubmit={onSubmit}
    />
  );
}

it.each([
  { text: ' a ', isSent: false },
  { text: '    ', isSent: false },
  { text: ' ab ', isSent: true },
])('“$text” is sent as it is typed: $isSent', async ({ text, isSent }) => {
  onSubmit.mockClear();
  await renderWithTheme(<Search text={text} />);
  await fireEvent(screen.getByTestId('doriv-search-screen-input'), 'submitEditing');
  expect(onSubmit.mock.calls).toEqual(isSent ? [[text, 'search_all']] : []);

  await fireEvent.press(screen.getByLabelText('Clear Search'));
  expect(screen.getByTestId('doriv-search-screen-input').props.value).toBe('');
  expect(screen.queryByLabelText('Clear Search')).toBeNull();
});

// A view that gains a shadow moves its content into a new native view; a field that moves loses the focus.
it('stands in one view on the phone, focused or not', async () => {
  await renderWithTheme(<Search text="" />);
  const field = screen.getByTestId('doriv-search-screen-input');
  await fireEvent(field, 'focus');
  let raised = field.parent;
  while (raised && !StyleSheet.flatten(raised.props.style)?.elevation) raised = raised.parent;
  expect(raised?.props).toHaveProperty('collapsable', false);
});
