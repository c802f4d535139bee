import '@fervola/testing/host';

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { ApolloContext } from './ApolloContext';
import { ApolloContextProvider } from './ApolloContextProvider';

const GREETING: TypedDocumentNode<{ greeting: string }> = gql`query greeting { greeting }`;

function Greeting() {
  const { data, refetch } = useQuery(GREETING);
  const { updateHeaders } = use(ApolloContext);
  return <Text onPress={() => updateHeaders({ token: 't', userId: 'u' }, refetch)}>{data?.greeting}</Text>;
}

it('lets a screen ask again as the diner who has just logged in', async () => {
  serveGraphQL({ greeting: ({ headers }) => ({ data: { greeting: headers.token ? 'Welcome' : 'Log in' } }) });
  await render(
    <ApolloContextProvider buildConfig={{ mervanProxyUrl: 'http://server/' }}>
      <Greeting />
    </ApolloContextProvider>,
  );
  await fireEvent.press(await screen.findByText('Log in'));
  expect(await screen.findByText('Welcome')).toBeTruthy();
});
