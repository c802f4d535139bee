import { useData } from '@storefront/shell/dataCache/useData';
import { useMemo } from 'react';
import { useStoreInfo } from './StoreContext';
import { type InstagramContent, type InstagramPost, StoreInstagram } from './StoreInstagram';

export type StoreInstagramData = Required<Pick<InstagramContent, 'user'>> & {
  media: { data: InstagramPost[] };
};

const isPicture = ({ media_type }: InstagramPost) => media_type === 'IMAGE';

/** The pictures among the posts, those of an album in its place. */
const picturesIn = (posts: InstagramPost[]) =>
  posts.flatMap(post => {
    if (isPicture(post)) return post;
    const album = post.media_type === 'CAROUSEL_ALBUM' && post.children?.data;
    return Array.isArray(album) ? album.filter(isPicture) : [];
  });

/** The pictures that the seller has put on Instagram; waits for them. No value where no account is connected. */
export function useStoreInstagram(): { instagramData?: StoreInstagramData } {
  const { storeId } = useStoreInfo();
  const content = useData(StoreInstagram({ storeId }));
  return useMemo(() => {
    const { user, media } = content;
    return user ? { instagramData: { user, media: { data: picturesIn(media?.data ?? []) } } } : {};
  }, [content]);
}
