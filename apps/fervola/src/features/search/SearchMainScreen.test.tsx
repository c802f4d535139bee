import { STORAGE_CONSTANTS, updateStorageData } from '@fervola/graphql/deviceStorage';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { renderScreen } from '@fervola/testing/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const { RECENT_SEARCH_STORAGE_STRING } = STORAGE_CONSTANTS;

// The client warns of an answer without a field that was asked for, so these stand in for the unused ones.
const UNUSED = Object.fromEntries(
  'imageId location rating additionalInfo distance dealCategory yelvoExclusiveStr loyaltyInfo offerInfo offerInfoV2 logoV2 offerPresentation logo'
    .split(' ')
    .map(field => [field, null]),
);

const suggestion = (name: string) => ({
  ...UNUSED,
  __typename: 'SearchSuggestionsInnerCard',
  type: 'Cuisine',
  id: name,
  name,
  cta: { __typename: 'CtaAction', link: `dovezuzavozo://exploration/cuisine/${name}`, type: null },
});

/** A server whose suggestions are released one by one. */
function serveSearch() {
  const waiting = new Map<unknown, () => void>();
  const requests = serveGraphQL({
    preSearchLanding: () => ({ data: { preSearchLanding: { __typename: 'PreSearchLanding', data: [] } } }),
    searchSuggestions: async ({ variables: { str } }) => {
      await new Promise<void>(resolve => waiting.set(str, resolve));
      const data = [suggestion(`${str} place`)];
      return {
        data: {
          searchSuggestions: { __typename: 'SearchSuggestionsResponse', type: null, requestId: '1', data },
        },
      };
    },
    searchExploration: ({ variables: { query } }) => {
      const title = { __typename: 'HeaderTitle', type: 'HeaderTitle', data: { title: `Found: ${query}` } };
      return { data: { searchExploration: { __typename: 'Exploration', requestId: '2', data: [title] } } };
    },
  });
  const asked = () => requests.flatMap(({ variables }) => variables.str ?? []);
  const answer = async (text: string) => {
    await waitFor(() => expect(waiting.has(text)).toBe(true));
    await act(async () => waiting.get(text)?.());
  };
  return { requests, asked, answer };
}

const type = async (text: string) => fireEvent.changeText(await screen.findByTestId('searchInput'), text);

it('shows suggestions for the last text only, whichever answer comes last', async () => {
  const { asked, answer } = serveSearch();
  await renderScreen('dovezuzavozo://search/LISTING');
  await type('p');
  await type('pi');
  await waitFor(() => expect(asked()).toEqual(['pi']));
  await type('piz');
  await waitFor(() => expect(asked()).toEqual(['pi', 'piz']));
  await answer('piz');
  await answer('pi');
  expect(await screen.findByText('piz place')).toBeTruthy();
  expect(screen.queryByText('pi place')).toBeNull();
});

it('stays on results that a link opened, and leaves them for what is typed there', async () => {
  const { answer } = serveSearch();
  await renderScreen('dovezuzavozo://exploration/cuisine/100% Veg');
  await answer('100% Veg');
  expect(await screen.findByText('Found: 100% Veg')).toBeTruthy();
  expect(screen.queryByText('100% Veg place')).toBeNull();
  await type('thali');
  await answer('thali');
  expect(await screen.findByText('thali place')).toBeTruthy();
});

it('does not leave the results for an answer to a text that was cleared', async () => {
  const { answer, asked } = serveSearch();
  await renderScreen('dovezuzavozo://exploration/cuisine/Pizza');
  await answer('Pizza');
  await type('thali');
  await waitFor(() => expect(asked()).toContain('thali'));
  await fireEvent.press(screen.getByTestId('searchInputClear'));
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  await answer('thali');
  expect(screen.getByText('Found: Pizza')).toBeTruthy();
  expect(screen.queryByText('thali place')).toBeNull();
});

it('opens a recent search again', async () => {
  serveSearch();
  const recent = [{ label: 'Café', type: 'Cuisine', id: '7' }];
  await updateStorageData(RECENT_SEARCH_STORAGE_STRING, JSON.stringify(recent));
  await renderScreen('dovezuzavozo://search/LISTING');
  await fireEvent.press(await screen.findByText('Café'));
  expect(await screen.findByText('Found: Café')).toBeTruthy();
  expect(screen.getByTestId('searchInput').props.value).toBe('Café');
});
