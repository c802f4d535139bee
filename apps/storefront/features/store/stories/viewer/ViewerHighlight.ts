export type ViewerStory = {
  story_id: string;
  /** Empty for one without a picture. */
  story_image: string;
  /** The picture itself, for whoever needs another size. */
  mediaId?: string;
  /** Done after an upward swipe has closed the viewer. */
  onPress?: () => void;
};

/** A group of stories as the viewer takes it. */
export type ViewerHighlight = {
  user_id: string;
  user_name: string;
  user_image?: string;
  stories: ViewerStory[];
  seen?: boolean;
};
