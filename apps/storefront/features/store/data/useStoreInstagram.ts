import { useData } from '@storefront/shell/dataCache/useData';
import { useMemo } from 'react';
import { useStoreInfo } from './StoreContext';
import { type InstagramContent, type InstagramPost, StoreInstagram } from './StoreInstagram';

export type StoreInstagramData = Required<Pick<InstagramContent, 'user'>> & {
  media: { data: InstagramPost[] };
};

const isPicture = ({ media_type }: InstagramPost) => media_type === 'IMAGE';

/** The pictures of the posts; an album is replaced by its pictures. */
const picturesIn = (posts: InstagramPost[]) =>
  posts.flatMap(post => {
    if (isPicture(post)) return post;
    const album = post.media_type === 'CAROUSEL_ALBUM' && post.children?.data;
    return Array.isArray(album) ? album.filter(isPicture) : [];
  });

/**
 * The seller's pictures on Instagram; suspends until they have loaded. Without a connected account there is
 * no value.
 */
export function useStoreInstagram(): { instagramData?: StoreInstagramData } {
  const { storeId } = useStoreInfo();
  const content = useData(StoreInstagram({ storeId }));
  return useMemo(() => {
    const { user, media } = content;
    return user ? { instagramData: { user, media: { data: picturesIn(media?.data ?? []) } } } : {};
  }, [content]);
}
