const SLUG = /^[a-z0-9-]+$/i;

/**
 * The story that a message names. Undefined unless it is a plain slug and id, as anybody in the chat could
 * have written the text.
 */
export function readStoryData(storyData: unknown): { slug: string; storyId: string } | undefined {
  try {
    const { slug, storyId } = JSON.parse(String(storyData));
    return SLUG.test(slug) && storyId ? { slug: String(slug), storyId: String(storyId) } : undefined;
  } catch {
    return undefined;
  }
}
