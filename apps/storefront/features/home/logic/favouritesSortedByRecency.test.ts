import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { favouritesSortedByRecency } from './favouritesSortedByRecency';

it.each([
  { name: 'the stores opened last first', recent: ['C', 'X', 'A'], sorted: 'CAB' },
  { name: 'all as they are when none was opened', recent: [], sorted: 'ABC' },
  { name: 'all by when they were opened', recent: ['B', 'C', 'A'], sorted: 'BCA' },
])('puts $name', ({ recent, sorted }) => {
  jest.spyOn(RecentDorivTracker.getInstance(), 'get').mockReturnValue(recent);
  const stores = [{ id: 'A' }, { id: 'B' }, { id: 'C' }];
  expect(favouritesSortedByRecency(stores)).toEqual([...sorted].map(id => ({ id })));
});
