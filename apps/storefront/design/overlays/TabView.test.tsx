import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Input } from '../controls/Input';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Tab } from './Tab';
import { TabPanel } from './TabPanel';
import { TabView } from './TabView';

const made = jest.fn();

function Field({ label }: { label: string }) {
  useState(() => made(label));
  return <Input label={label} />;
}

function StoreScreen() {
  const [index, setIndex] = useState(0);
  return (
    <TabView index={index} onIndexChange={setIndex}>
      <Tab title="Shop" />
      <Tab title="About" />
      <TabPanel>
        <Field label="Search" />
      </TabPanel>
      <TabPanel>
        <Field label="Question" />
      </TabPanel>
    </TabView>
  );
}

it('makes a panel when its tab is first selected, and keeps it', async () => {
  const user = userEvent.setup();
  await renderWithTheme(<StoreScreen />);
  expect(made.mock.calls).toEqual([['Search']]);

  await user.type(screen.getByLabelText('Search'), 'cup');
  await user.press(screen.getByRole('tab', { name: 'About' }));
  expect(screen.queryByLabelText('Search')).not.toBeOnTheScreen();
  await user.press(screen.getByRole('tab', { name: 'Shop' }));
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('cup');
  expect(made.mock.calls).toEqual([['Search'], ['Question']]);
});
