import { writeData } from '@storefront/shell/dataCache/dataCache';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StoreContext } from './StoreContext';
import type { StoreRecord } from './StoreDetail';
import { type InstagramContent, type InstagramPost, StoreInstagram } from './StoreInstagram';
import { useStoreInstagram } from './useStoreInstagram';

const post = (id: string, media_type: string, inside?: InstagramPost[]): InstagramPost => ({
  id,
  media_type,
  children: inside && { data: inside },
});
const album = post('album', 'CAROUSEL_ALBUM', [post('b', 'IMAGE'), post('x', 'VIDEO'), post('c', 'IMAGE')]);

it.each<{ name: string; content: InstagramContent; pictures?: string[] }>([
  { name: 'no account', content: { media: { data: [post('a', 'IMAGE')] } } },
  { name: 'no posts', content: { user: {} }, pictures: [] },
  {
    name: 'albums opened up, without videos',
    content: {
      user: {},
      media: {
        data: [
          post('a', 'IMAGE'),
          album,
          post('v', 'VIDEO'),
          post('d', 'IMAGE'),
          post('e', 'CAROUSEL_ALBUM'),
        ],
      },
    },
    pictures: ['a', 'b', 'c', 'd'],
  },
])('gives the pictures: $name', async ({ content, pictures }) => {
  writeData(StoreInstagram({ storeId: '42' }), content);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreContext value={{ store: { storeId: '42' } as StoreRecord }}>{children}</StoreContext>
  );
  const { result } = await renderHook(useStoreInstagram, { wrapper });
  expect(result.current.instagramData?.media.data.map(({ id }) => id)).toEqual(pictures);
});
