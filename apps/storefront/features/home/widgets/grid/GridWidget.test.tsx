import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, screen, userEvent } from '@testing-library/react-native';
import { type HostInstance, View } from 'react-native';
import { DorivHome } from '../../data/home';
import type { WidgetRecord } from '../widgetRecord';
import { type Grid, GridWidget } from './GridWidget';

jest.mock('@react-navigation/native');
(View.prototype as HostInstance).measureInWindow = answer => answer(0, 320, 390, 500);

const PAGE = 'GET /home/widgets/data/grid?lastPageCursor=2';
const home = DorivHome(null);
const scrollToIndex = jest.fn();
const showToast = jest.fn();
const user = userEvent.setup();

function Feed() {
  const [grid] = useCachedData(home)?.widgets ?? [];
  return grid ? (
    <GridWidget widgetDetails={grid as WidgetRecord<Grid>} scrollToIndex={scrollToIndex} />
  ) : null;
}

const bring = (data: Grid, subType?: string) =>
  writeData(home, {
    widgets: [{ id: 'grid', type: 'GRID_WIDGET', title: 'New', context: { subType }, data }],
  });
const draw = (data: Grid, subType?: string) => {
  bring(data, subType);
  return renderWithTheme(
    <ToastContext value={[showToast, jest.fn()]}>
      <Feed />
    </ToastContext>,
  );
};
const cards = (names: string) => [...names].map(title => ({ title }));
const shown = () =>
  screen
    .queryAllByText(/^[A-Z]$/)
    .map(({ props }) => props.children)
    .join('');
const press = (label: string) => user.press(screen.getByText(label));

beforeEach(() => {
  resetData();
  jest.clearAllMocks();
});

it('grows page by page, folds to its first cards and unfolds without asking again', async () => {
  await draw({ cards: cards('ABCD'), metadata: { nextPageCursor: '2' } });
  const { asked } = serveConsumer({ [PAGE]: { cards: cards('EF') } });
  await press('See More');
  expect(shown()).toBe('ABCDEF');

  await press('See Less');
  expect(shown()).toBe('ABCD');
  expect(scrollToIndex).toHaveBeenCalledWith(320);
  await press('See More');
  expect(shown()).toBe('ABCDEF');
  expect(asked).toEqual([PAGE]);
});

it('asks once for a page, however often it is pressed, and again after a failure', async () => {
  await draw({ cards: cards('AB'), metadata: { nextPageCursor: '2' } });
  let fail = (_: Error) => {};
  const { answers, asked } = serveConsumer({ [PAGE]: new Promise(resolve => (fail = resolve)) });
  await press('See More');
  await user.press(screen.getByLabelText('Loading'));
  expect(asked).toEqual([PAGE]);

  await act(async () => fail(new Error('offline')));
  expect(showToast).toHaveBeenCalledTimes(1);
  answers[PAGE] = { cards: cards('C') };
  await press('See More');
  expect(shown()).toBe('ABC');
});

it('has nothing to fold when the first followed stores come', async () => {
  await draw({}, 'FOLLOWED_DORIV');
  await act(async () => bring({ cards: cards('AB') }, 'FOLLOWED_DORIV'));
  expect(shown()).toBe('AB');
  expect(screen.queryByText('See Less')).toBeNull();
});

it.each([
  { name: 'an ordinary grid without cards', data: {}, text: '' },
  { name: 'one whose list holds nothing to draw', data: { cards: [null] as never }, text: '' },
  { name: 'followed stores that are none yet', data: {}, subType: 'FOLLOWED_DORIV', text: 'you love' },
])('shows of $name “$text”', async ({ data, subType, text }) => {
  await draw(data, subType);
  expect(screen.queryByText('New') !== null).toBe(text !== '');
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
});
