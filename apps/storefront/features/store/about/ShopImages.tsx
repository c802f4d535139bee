import { useLayout } from '@storefront/design/layout/useLayout';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { INSTAGRAM_EMPTY } from '@storefront/shell/constants/mediaIds';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import type { InstagramPost } from '../data/StoreInstagram';
import { PHOTO_COPIES } from './copies';
import { EnquireDialog } from './EnquireDialog';
import { SendEnquiryBottomSheet } from './SendEnquiryBottomSheet';

type Photo = { id: string; url: string };
type Props = { photos?: InstagramPost[]; handleName?: string; followersCount?: number };

/** The seller's Instagram photos, each of which can be asked about. */
export function ShopImages({ photos = [], handleName, followersCount = 0 }: Props) {
  const { name } = useStoreInfo();
  const [{ width }, onLayout] = useLayout();
  const shown = photos.flatMap(({ id, media_url, thumbnail_url }) => {
    const url = media_url || thumbnail_url;
    return url ? { id, url } : [];
  });
  const followers = `${getNumberInShorthandFormat(followersCount)} follower${followersCount === 1 ? '' : 's'}`;
  const heading = shown.length
    ? `${handleName ? `@${handleName} ` : ''}Instagram photos (${followers})`
    : handleName
      ? `@${handleName} has no photos uploaded (${followers})`
      : `${name} has no photos uploaded`;

  return (
    <View onLayout={onLayout} style={styles.page}>
      <Text category="b2" color="medium">
        {heading}
      </Text>
      {shown.length ? <StorePhotoGrid photos={shown} width={width} /> : <PhotosEmptyView />}
    </View>
  );
}

const GAP = 8;

function StorePhotoGrid({ photos, width }: { photos: Photo[]; width: number }) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const isDesktop = useIsDesktop();
  const [chosen, setChosen] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  // Rounded down: three photos that fill a row exactly might be rounded to more than its width.
  const side = isDesktop
    ? Math.min(115, width ? (width - 80) / 5 : 115)
    : Math.floor(((width || window.width) - 48) / 3);

  const open = (url: string) => {
    setChosen(url);
    setIsOpen(true);
  };
  const ask = () => {
    setIsOpen(false);
    setIsAsking(true);
  };
  return (
    <>
      <View style={[styles.grid, isDesktop && { maxWidth: 5 * (side + GAP) }]}>
        {photos.map(({ id, url }, index) => (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={`Photo ${index + 1}`}
            onPress={() => open(url)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <CdnImage
              id={url}
              width={side}
              height={side}
              isImageKitEnabled
              style={[styles.photo, { backgroundColor: value['color-basic-5'] }]}
            />
          </Pressable>
        ))}
      </View>
      <EnquireDialog imgUrl={chosen} open={isOpen} setOpen={setIsOpen} onMakeAnEnquiry={ask} />
      <SendEnquiryBottomSheet imgUrl={chosen} show={isAsking} onShow={setIsAsking} />
    </>
  );
}

function PhotosEmptyView() {
  const { name } = useStoreInfo();
  const width = Math.min(0.87 * useWindowDimensions().width, 326);
  return (
    <View style={styles.empty}>
      <CdnImage id={INSTAGRAM_EMPTY} width={width} height={0.9 * width} />
      <Text category="h4" weight="bold" style={styles.centred}>
        {PHOTO_COPIES.EMPTY_TITLE}
      </Text>
      <Text category="b2" color="medium" style={styles.centred}>
        {`Looks like ${name} is yet to upload photos to their Instagram. You should check back later`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  photo: { borderRadius: 8 },
  pressed: { opacity: 0.6 },
  empty: { alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
});
