import { slideStep } from './slideStep';

const shown = (lastPos: number) => ({ isShown: true, lastPos });
const hidden = (lastPos: number) => ({ isShown: false, lastPos });

it.each([
  { name: 'a small move down changes nothing', from: shown(0), to: 15, gives: shown(0), motion: 'none' },
  { name: 'a large move down slides it away', from: shown(0), to: 16, gives: hidden(16), motion: 'slide' },
  { name: 'further down it stays away', from: hidden(16), to: 300, gives: hidden(300), motion: 'none' },
  { name: 'a small move up changes nothing', from: hidden(300), to: 290, gives: hidden(300), motion: 'none' },
  { name: 'a large move up slides it back', from: hidden(300), to: 284, gives: shown(284), motion: 'slide' },
  { name: 'near the top it is back at once', from: hidden(300), to: 3, gives: shown(3), motion: 'jump' },
  {
    name: 'a list out of sight counts for nothing',
    from: hidden(300),
    to: 0,
    gives: hidden(300),
    motion: 'none',
  },
  {
    name: 'a list that bounces at its top keeps it',
    from: shown(-40),
    to: 2,
    gives: shown(2),
    motion: 'none',
  },
])('$name', ({ from, to, gives, motion }) => {
  expect(slideStep(from, to)).toEqual({ ...gives, motion });
});
