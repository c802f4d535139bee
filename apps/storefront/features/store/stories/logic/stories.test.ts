import type { StoryHighlight } from '../../data/StoreDetail';
import { timeAgo } from './timeAgo';
import { getSelectedStoryIndex, transformStories } from './viewerData';

const SECOND = 1000;
const DAY = 24 * 3600 * SECOND;

it.each([
  [-90 * SECOND, '0 secs ago'],
  [1 * SECOND, '1 sec ago'],
  [59 * SECOND, '59 secs ago'],
  [60 * SECOND, '1 min ago'],
  [DAY - 60 * SECOND, '23 hours ago'],
  [6 * DAY, '6 days ago'],
  [7 * DAY, '1 week ago'],
  [29 * DAY, '4 weeks ago'],
  [30 * DAY, '1 month ago'],
  [400 * DAY, '13 months ago'],
])('a story of %i ms is from %s', (age, text) => {
  jest.useFakeTimers({ now: 500 * DAY });
  expect(timeAgo(Date.now() - age)).toBe(text);
  jest.useRealTimers();
});

describe('a store opened on a story', () => {
  const story = (id: string, type = 'IMAGE') => ({ id, createdAt: 0, media: { type, mediaId: id } });
  const data = transformStories([
    { id: 'clips', title: 'Clips', stories: [story('clip', 'VIDEO')] },
    { id: 'new', title: 'New', stories: [story('a'), story('b')] },
    { id: 'old', title: 'Old', stories: [story('c'), story('d', 'VIDEO'), story('e')] },
  ] satisfies StoryHighlight[]);

  it.each([
    ['counts pictures only', 'e', { highlightIndex: 2, storyIndex: 1 }],
    ['takes the first picture for one that is gone', 'x', { highlightIndex: 1, storyIndex: 0 }],
    ['takes the first picture for one that can’t be shown', 'd', { highlightIndex: 1, storyIndex: 0 }],
  ])('%s', (_, id, place) => {
    expect(getSelectedStoryIndex(data, id)).toEqual(place);
  });
});
