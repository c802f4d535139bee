import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PromiseContent } from './PromiseContent';
import { suspensePromise } from './suspensePromise';

const Content = ({ data }: { data?: string }) => <Text>{data ?? 'nothing'}</Text>;
const draw = (fetch: () => Promise<string | undefined>) => (
  <PromiseContent loader={<Text>loading</Text>} fetch={fetch} ContentComponent={Content} />
);

it('loads once for each fetch function', async () => {
  const answers: ((answer?: string) => void)[] = [];
  const load = () => new Promise<string | undefined>(resolve => answers.push(resolve));
  const first = jest.fn(load);
  await render(draw(first));
  await screen.rerender(draw(first));
  expect(screen.getByText('loading')).toBeOnTheScreen();

  await act(async () => answers[0]?.('carts'));
  expect(screen.getByText('carts')).toBeOnTheScreen();
  expect(first).toHaveBeenCalledTimes(1);

  await screen.rerender(draw(() => load()));
  await act(async () => answers[1]?.());
  expect(screen.getByText('nothing')).toBeOnTheScreen();
});

it('throws the same promise while it waits, then what went wrong', async () => {
  const failure = new Error('refused');
  const load = jest.fn(() => Promise.reject(failure));
  const read = suspensePromise(load);
  const thrown = () => {
    try {
      return read();
    } catch (reason) {
      return reason;
    }
  };
  const pending = thrown();
  expect(pending).toBeInstanceOf(Promise);
  expect(thrown()).toBe(pending);
  await Promise.allSettled([pending]);
  expect(thrown()).toBe(failure);
  expect(thrown()).toBe(failure);
  expect(load).toHaveBeenCalledTimes(1);
});
