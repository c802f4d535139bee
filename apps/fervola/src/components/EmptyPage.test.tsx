import { getCurrentRouteName } from '@fervola/shell/navigation';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { renderScreen } from '@fervola/testing/renderScreen';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

const pages = [
  { link: 'bookings?dealCategory=EVENTS', operation: 'bookingsListDetail' },
  { link: 'collectiondetails/80409', operation: 'getCollectionsDetail' },
];

it.each(pages)('leads home from $link when the server has nothing for it', async ({ link, operation }) => {
  serveGraphQL({ [operation]: () => ({ data: { [operation]: { data: [] } } }) });
  await renderScreen(`dovezuzavozo://${link}`);
  await fireEvent.press(await screen.findByText('Go back to home'));
  await waitFor(() => expect(getCurrentRouteName()).toBe('Home'));
});
