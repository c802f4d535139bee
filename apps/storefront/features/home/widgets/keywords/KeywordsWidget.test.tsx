import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { fireEvent, screen } from '@testing-library/react-native';
import { KeywordsWidget } from './KeywordsWidget';

const seen = jest.spyOn(Analytics, 'impressionEvent').mockImplementation();
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();

it('names the whole keyword and its place in its events, however short the chip', async () => {
  const event = { category: 'trending-searches-widget' };
  const onPress = jest.fn();
  const widgetDetails = {
    id: 'trending',
    type: 'KEYWORDS_WIDGET',
    title: 'Trending',
    data: { keywords: ['Sixteen letters!', null, 'Seventeen letters'], keywordIcon: 'Trending', onPress },
    analytics: { impressionEventData: event, clickEventData: event },
  };
  await renderWithTheme(<KeywordsWidget widgetDetails={widgetDetails} />);

  expect(screen.getByText('Sixteen letters!')).toBeTruthy();
  await fireEvent.press(screen.getByText('Seventeen letter...'));
  const second = { ...event, label: 'Seventeen letters', context: '2' };
  expect(seen.mock.calls).toEqual([[{ ...event, label: 'Sixteen letters!', context: '1' }], [second]]);
  expect(clicked.mock.calls).toEqual([[second]]);
  expect(onPress).toHaveBeenCalledWith('Seventeen letters');
});

it('draws nothing without keywords', async () => {
  await renderWithTheme(
    <KeywordsWidget widgetDetails={{ id: 'none', type: 'KEYWORDS_WIDGET', title: 'Trending', data: {} }} />,
  );
  expect(screen.queryByText('Trending')).toBeNull();
});
