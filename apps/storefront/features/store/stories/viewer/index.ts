export { Story as RNStory } from './Story';
export { StoryListItem as RNStoryItem } from './StoryListItem';
export { StoryModal as RNModal } from './StoryModal';
