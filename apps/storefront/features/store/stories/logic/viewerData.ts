import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { Dimensions } from 'react-native';
import type { StoryHighlight } from '../../data/StoreDetail';
import type { ViewerHighlight } from '../viewer/ViewerHighlight';

const COVER = { width: 72, height: 72 };

/** Only pictures are shown. */
export const picturesOf = ({ stories }: StoryHighlight) =>
  stories.filter(({ media }) => media.type === 'IMAGE');

/** The stories in the form that their viewer takes. */
export function transformStories(highlights: StoryHighlight[]): ViewerHighlight[] {
  const { width, height } = Dimensions.get('window');
  return highlights.map(highlight => ({
    user_id: highlight.id,
    user_name: highlight.title,
    user_image: getMediaUrl(highlight.coverImage, COVER, true),
    stories: picturesOf(highlight).map(({ id, media }) => ({
      story_id: id,
      story_image: getMediaUrl(media.mediaId, { width, height }, true) ?? '',
      mediaId: media.mediaId,
    })),
  }));
}

/** The index of a story; without an id, or for an unknown one, that of the first story. */
export function getSelectedStoryIndex(data: ViewerHighlight[], storyId?: string) {
  const indexIn = ({ stories }: ViewerHighlight) => stories.findIndex(({ story_id }) => story_id === storyId);
  const known = storyId ? data.findLastIndex(highlight => indexIn(highlight) >= 0) : -1;
  if (known >= 0) return { highlightIndex: known, storyIndex: indexIn(data[known] as ViewerHighlight) };
  const first = data.findIndex(({ stories }) => stories.length > 0);
  return { highlightIndex: Math.max(first, 0), storyIndex: 0 };
}
