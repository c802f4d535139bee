import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Logger } from '@storefront/shell/Logger';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WidgetBoundary } from './WidgetBoundary';

jest.spyOn(console, 'error').mockImplementation();
const record = jest.spyOn(Logger, 'recordError').mockImplementation();

const Widget = ({ title }: { title: unknown }) => <Text>{title as string}</Text>;
const draw = (widget: { title: unknown }) => (
  <WidgetBoundary record={widget}>
    <Widget {...widget} />
  </WidgetBoundary>
);

it('leaves the place of a broken record empty until another one comes', async () => {
  const broken = { title: { not: 'a text' } };
  const { rerender } = await renderWithTheme(draw(broken));
  await rerender(draw(broken));
  expect(record).toHaveBeenCalledTimes(1);

  await rerender(draw({ title: 'Lamps' }));
  expect(screen.getByText('Lamps')).toBeOnTheScreen();
});
