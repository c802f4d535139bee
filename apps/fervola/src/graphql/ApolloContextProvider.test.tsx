import '@fervola/testing/host';

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent } from '@fervola/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { ApolloContext } from './ApolloContext';
import { ApolloContextProvider } from './ApolloContextProvider';
import { isLoggedInVariable } from './clientState';

const GREETING: TypedDocumentNode<{ greeting: string }> = gql`query greeting { greeting }`;

function Greeting() {
  const { data, refetch } = useQuery(GREETING);
  const { updateHeaders } = use(ApolloContext);
  return <Text onPress={() => updateHeaders({ token: 't', userId: 'u' }, refetch)}>{data?.greeting}</Text>;
}

it('lets a screen ask again as the diner who has just logged in, and stays logged in', async () => {
  serveGraphQL({ greeting: ({ headers }) => ({ data: { greeting: headers.token ? 'Welcome' : 'Log in' } }) });
  await render(
    <ApolloContextProvider buildConfig={{ mervanProxyUrl: 'http://server/' }}>
      <Greeting />
    </ApolloContextProvider>,
  );
  await fireEvent.press(await screen.findByText('Log in'));
  expect(await screen.findByText('Welcome')).toBeTruthy();

  const mervanLocation = { latitude: 12, longitude: 77, areaName: 'Indiranagar', city: 'Bengaluru' };
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanLocation }));
  expect(isLoggedInVariable()).toBe(true);
});
