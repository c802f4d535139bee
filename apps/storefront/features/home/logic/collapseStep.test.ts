import { collapseStep } from './collapseStep';

it.each([
  { name: 'hides at the first pixel down', offsets: [1], shown: false, scrolledUp: true },
  { name: 'stays hidden after a small move up', offsets: [200, 192], shown: false, scrolledUp: false },
  { name: 'shows once small moves up add up', offsets: [200, 192, 184], shown: true, scrolledUp: false },
  { name: 'hides again at the first pixel down', offsets: [200, 184, 185], shown: false, scrolledUp: true },
  { name: 'counts as scrolled up near the top', offsets: [200, 3], shown: true, scrolledUp: true },
  { name: 'has left the top at 5', offsets: [200, 5], shown: true, scrolledUp: false },
])('$name', ({ offsets, shown, scrolledUp }) => {
  const end = offsets.reduce((held, offset) => collapseStep(held, offset, 5), {
    isShown: true,
    lastOffset: 0,
    scrolledUp: true,
  });
  expect([end.isShown, end.scrolledUp]).toEqual([shown, scrolledUp]);
});
