export { Story as RNStory } from './Story';
export { StoryListItem as RNStoryItem } from './StoryListItem';
