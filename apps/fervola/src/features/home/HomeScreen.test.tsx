import { HomeBaseDocument } from '@fervola/graphql/generated/homeBase';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { screen } from '@testing-library/react-native';

it('draws one search bar, its own, though the server names one, too', async () => {
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  const heading = { __typename: 'GridWidget_TextBoxV2', data: { text: 'Tables for tonight' } };
  const data = [{ __typename: 'SearchBar', type: 'SearchBar' }, heading];
  serveGraphQL({ homeBase: () => wholeAnswer(HomeBaseDocument, { homeBase: { data } }) });
  await renderScreen('dovezuzavozo://home');
  expect(await screen.findByText('Tables for tonight')).toBeTruthy();
  expect(screen.getAllByTestId('searchBarTestID')).toHaveLength(1);
});
