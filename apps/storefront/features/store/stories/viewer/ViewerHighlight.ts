export type ViewerStory = {
  story_id: string;
  /** Empty for a story without a picture. */
  story_image: string;
  /** The picture's media id, to request another size. */
  mediaId?: string;
  /** Called after an upward swipe has closed the viewer. */
  onPress?: () => void;
};

/** A group of stories in the form that the viewer takes. */
export type ViewerHighlight = {
  user_id: string;
  user_name: string;
  user_image?: string;
  stories: ViewerStory[];
  seen?: boolean;
};
