import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View as MockView } from 'react-native';
import { getLottiData } from './lottieData';
import { IK_PROPS } from './mediaServices';
import { RemoteLottie } from './RemoteLottie';

jest.mock('@platform/LottieView', () => ({
  LottieView: (props: object) => <MockView {...props} testID="player" />,
}));

const answer = (body: string, ok = true) => ({ ok, json: async () => JSON.parse(body) }) as Response;
const fetched = jest.spyOn(globalThis, 'fetch');
const player = () => screen.queryByTestId('player');

it.each([
  { name: 'an animation', response: answer('{"layers":[]}'), data: { layers: [] } },
  { name: 'a refusal that holds JSON', response: answer('{"error":1}', false), data: '' },
  { name: 'an error document', response: answer('{"statusCode":404}'), data: '' },
  { name: 'a list', response: answer('[1]'), data: '' },
  { name: 'no JSON', response: answer('<html>'), data: '' },
])('reads $name', async ({ response, data }) => {
  fetched.mockResolvedValueOnce(response);
  expect(await getLottiData('https://a.example/x.json')).toEqual(data);
});

it('plays what it was last asked for, whichever answer comes first', async () => {
  const answers: Record<string, (response: Response) => void> = {};
  fetched.mockImplementation(
    url =>
      new Promise(resolve => {
        answers[String(url)] = resolve;
      }),
  );
  const finished = jest.fn();
  await renderWithTheme(<RemoteLottie id="first.json" showLoader />);
  await screen.rerender(<RemoteLottie id="https://a.example/second.json" onAnimationFinish={finished} />);
  const first = `${IK_PROPS.IMAGEKIT_MEDIA_BASE_URL}/static-assets/first.json`;
  expect(Object.keys(answers)).toEqual([first, 'https://a.example/second.json']);

  await act(async () => answers['https://a.example/second.json']?.(answer('{"nm":"second","layers":[]}')));
  await act(async () => answers[first]?.(answer('{"nm":"first","layers":[]}')));
  expect(player()?.props.source).toMatchObject({ nm: 'second' });

  await fireEvent(screen.getByTestId('player'), 'animationFinish', true);
  expect(finished).not.toHaveBeenCalled();
  await fireEvent(screen.getByTestId('player'), 'animationFinish', false);
  expect(finished).toHaveBeenCalledTimes(1);
});
