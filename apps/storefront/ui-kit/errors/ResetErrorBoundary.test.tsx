import { useErrorHandler } from '@platform/useErrorHandler';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { useData } from '@storefront/shell/dataCache/useData';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { ResetErrorBoundary } from './ResetErrorBoundary';

const fetch = jest.fn<Promise<string>, []>();
const Shop = defineEndpoint({ name: 'Shop', fetch });

function Name() {
  return <Text>{useData(Shop())}</Text>;
}

function Sender() {
  const fail = useErrorHandler();
  return <Text onPress={() => Promise.reject(undefined).catch(fail)}>Send</Text>;
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

it('shows a failed read with a retry that asks again', async () => {
  fetch.mockRejectedValueOnce(new Error('aborted')).mockResolvedValue('Lamp House');
  const onError = jest.fn();
  const onReset = jest.fn();

  await render(
    <ResetErrorBoundary onError={onError} onReset={onReset}>
      <Suspense>
        <Name />
      </Suspense>
    </ResetErrorBoundary>,
  );
  expect(await screen.findByText(/wifi/)).toBeTruthy();
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ message: 'aborted' }));

  await act(async () => fireEvent.press(screen.getByLabelText('Retry')));
  expect(await screen.findByText('Lamp House')).toBeTruthy();
  expect(onReset).toHaveBeenCalledTimes(1);
});

it('asks anew on a retry when the answer could not be drawn', async () => {
  fetch
    .mockReset()
    .mockResolvedValueOnce({} as string)
    .mockResolvedValue('Lamp House');
  resetData();
  await render(
    <ResetErrorBoundary>
      <Suspense>
        <Name />
      </Suspense>
    </ResetErrorBoundary>,
  );
  await act(async () => fireEvent.press(await screen.findByLabelText('Retry')));
  expect(await screen.findByText('Lamp House')).toBeTruthy();
});

it('takes over what failed outside of drawing', async () => {
  await render(<Sender />, { wrapper: ResetErrorBoundary });
  await act(async () => fireEvent.press(screen.getByText('Send')));
  expect(screen.getByText('Ooops!')).toBeTruthy();
});
