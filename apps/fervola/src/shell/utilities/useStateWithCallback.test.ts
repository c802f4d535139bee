import { act, renderHook } from '@testing-library/react-native';
import { useStateWithCallback } from './useStateWithCallback';

it('calls back once the state has changed', async () => {
  const { result } = await renderHook(() => useStateWithCallback('a'));
  const set = (...args: Parameters<(typeof result.current)[1]>) =>
    act(async () => result.current[1](...args));
  const callback = jest.fn();

  await set('b', callback);
  expect(callback.mock.calls).toEqual([['b']]);

  await set('b', callback);
  expect(callback).toHaveBeenCalledTimes(1);
  await set('c', state => result.current[1](`${state}!`, callback));
  expect(callback).toHaveBeenLastCalledWith('c!');
});
