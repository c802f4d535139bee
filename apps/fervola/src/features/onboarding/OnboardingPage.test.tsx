import { getStorageData } from '@fervola/graphql/deviceStorage';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

const video = {
  __typename: 'Media',
  type: 'Media',
  data: { __typename: 'Video', type: 'VIDEO', id: 'a.mp4' },
};
const button = {
  __typename: 'ActionWidget',
  type: 'ActionWidget',
  data: {
    __typename: 'Action',
    text: 'Explore',
    cta: { __typename: 'Cta', link: 'brenzo://next', type: 'LINK' },
  },
};

function open(...answers: object[][]) {
  serveGraphQL({
    onboardingInfo: () => ({
      data: { onboardingInfo: { __typename: 'Onboarding', data: answers.shift() } },
    }),
  });
  return renderScreen('dovezuzavozo://onboarding');
}

it('remembers a diner who goes on, then follows the link', async () => {
  await open([video, button]);
  await fireEvent.press(await screen.findByRole('button', { name: 'Explore' }));
  await waitFor(() => expect(host.launchDeeplink).toHaveBeenCalledWith('brenzo://next'));
  expect(await getStorageData('isOnboardedUser')).toBe('yes');
});

it('asks again for an answer that it cannot use', async () => {
  await open([button], [video, button]);
  await fireEvent.press(await screen.findByText('Refresh'));
  await waitFor(() => expect(screen.queryByText('Refresh')).toBeNull());
  expect(await screen.findByTestId('video_player')).toBeTruthy();
});
