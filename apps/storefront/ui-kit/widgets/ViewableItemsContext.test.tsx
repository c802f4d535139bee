import { renderHook } from '@testing-library/react-native';
import { use } from 'react';
import { ViewableItemsContext, ViewableItemsContextProvider } from './ViewableItemsContext';

it('tells every widget in turn, whoever leaves meanwhile', async () => {
  const { result } = await renderHook(() => use(ViewableItemsContext), {
    wrapper: ViewableItemsContextProvider,
  });
  const { onViewChange, onViewableItemsChanged } = result.current;
  const told: string[] = [];
  const first = () => told.push('first');
  onViewChange(first);
  const leave = onViewChange(() => {
    told.push('second');
    leave();
  });
  onViewChange(() => told.push('third'));
  onViewChange(first);

  const token = { item: { id: 1 }, isViewable: true };
  onViewableItemsChanged({ changed: [token], viewableItems: [token] });
  expect(told).toEqual(['second', 'third', 'first', 'third', 'first']);
});
