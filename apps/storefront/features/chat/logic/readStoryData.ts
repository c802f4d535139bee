const SLUG = /^[a-z0-9-]+$/i;

/** Where a story is; nothing for a text that leads elsewhere, since anybody in the chat could have written it. */
export function readStoryData(storyData: unknown): { slug: string; storyId: string } | undefined {
  try {
    const { slug, storyId } = JSON.parse(String(storyData));
    return SLUG.test(slug) && storyId ? { slug: String(slug), storyId: String(storyId) } : undefined;
  } catch {
    return undefined;
  }
}
