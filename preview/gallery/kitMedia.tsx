import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import {
  CdnImage,
  CdnImageBackground,
  CImage,
  CloudinaryContextProvider,
  Emoji,
  getMediaUrl,
  ImagekitTransformation,
  ItemImages,
  RemoteLottie,
  StoreMedia,
} from '@storefront/ui-kit';
import { ImageGallery, ImageGalleryList } from '@storefront/ui-kit/media/gallery';
import { memo, type ReactNode, useState } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

const PICTURES = Array.from({ length: 200 }, (_, at) => `IMAGE/gallery/picture-${at}`);
const MISSING = 'http://localhost:1/missing.png';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 }}>{children}</View>
);

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    {children}
    <Text category="b4">{label}</Text>
  </View>
);

const Pictures = () => (
  <Row>
    <Labelled label="44 × 44">
      <CdnImage id={PICTURES[0]} width={44} height={44} />
    </Labelled>
    <Labelled label="with a loader">
      <CdnImage id={PICTURES[1]} width={120} height={80} showLoader style={{ borderRadius: 12 }} />
    </Labelled>
    <Labelled label="tinted">
      <CdnImage id="doriv/here_emoji" width={44} height={44}>
        <ImagekitTransformation color="#c93220" />
      </CdnImage>
    </Labelled>
    <Labelled label="from a folder">
      <CloudinaryContextProvider folderName="IMAGE">
        <CImage id="gallery/picture-2" width={44} height={44} />
      </CloudinaryContextProvider>
    </Labelled>
    <Labelled label="broken">
      <CdnImage id={MISSING} width={44} height={44} showLoader />
    </Labelled>
    <Labelled label="its fallback">
      <CdnImage id={MISSING} fallbackId="doriv/product_img_fallback" width={44} height={44} />
    </Labelled>
    <Labelled label="emojis">
      <Row>
        {['here_emoji', 'sad_emoji', 'chat_emoji'].map(id => (
          <Emoji key={id} id={id} width={24} height={24} />
        ))}
      </Row>
    </Labelled>
  </Row>
);

const Background = () => (
  <CdnImageBackground
    id="IMAGE/gallery/masthead"
    width={358}
    height={120}
    style={{ height: 120, justifyContent: 'flex-end', padding: 12 }}
    imageStyle={{ borderRadius: 16 }}
  >
    <Text category="h5" weight="bold" color="#1C1C1C">
      Over the picture
    </Text>
  </CdnImageBackground>
);

const Stacked = () => (
  <Row>
    <ItemImages />
    <ItemImages imageIds={PICTURES.slice(0, 1)} />
    <ItemImages imageIds={PICTURES.slice(0, 3)} />
    <ItemImages imageIds={['', ...PICTURES]} imageDisplayCount={3} />
  </Row>
);

const Cell = memo(({ id, side }: { id: string; side: number }) => (
  <CdnImage id={id} width={side} height={side} style={{ borderRadius: 16, backgroundColor: '#F2F2F3' }} />
));

const GAP = 12;

function LongList() {
  const { width } = useWindowDimensions();
  const side = (Math.min(width, 390) - 32 - GAP) / 2;
  return (
    <FlatList
      data={PICTURES}
      numColumns={2}
      windowSize={7}
      style={{ height: 700 }}
      keyExtractor={id => id}
      columnWrapperStyle={{ gap: GAP, paddingBottom: GAP }}
      getItemLayout={(_, index) => ({ length: side + GAP, offset: (side + GAP) * index, index })}
      renderItem={({ item }) => <Cell id={item} side={side} />}
    />
  );
}

const VIDEO = 'VIDEO/gallery/potter';
const TILE = { width: 104, height: 104, borderRadius: 12 };

const Tiles = () => (
  <Row>
    <Labelled label="picture">
      <StoreMedia mediaId={PICTURES[3]} style={TILE} />
    </Labelled>
    <Labelled label="no id">
      <StoreMedia style={TILE} />
    </Labelled>
    <Labelled label="broken">
      <StoreMedia mediaId={MISSING} style={TILE} />
    </Labelled>
    <Labelled label="video, still">
      <StoreMedia mediaId={VIDEO} style={TILE} disableVideoPlay />
    </Labelled>
    <Labelled label="without sign">
      <StoreMedia mediaId={VIDEO} style={TILE} disableVideoPlay hidePlay />
    </Labelled>
    <Labelled label="small">
      <StoreMedia mediaId={VIDEO} width={64} height={64} disableVideoPlay />
    </Labelled>
  </Row>
);

function PressedTiles() {
  const [pressed, setPressed] = useState('nothing yet');
  return (
    <View style={{ gap: 12 }}>
      <Row>
        {[PICTURES[4], VIDEO].map(id => (
          <StoreMedia
            key={id}
            mediaId={id}
            style={TILE}
            disableVideoPlay
            accessibilityLabel={id}
            onPress={() => setPressed(String(id))}
          />
        ))}
      </Row>
      <Text category="b2">{`Pressed: ${pressed}`}</Text>
    </View>
  );
}

const Videos = () => (
  <Row>
    <Labelled label="full screen">
      <StoreMedia mediaId={VIDEO} style={{ width: 170, height: 230 }} />
    </Labelled>
    <Labelled label="plays here">
      <StoreMedia mediaId="VIDEO/gallery/steam" style={{ width: 170, height: 230 }} disableFullScreenPlay />
    </Labelled>
    <Labelled label="plays here, stops out of sight">
      <StoreMedia
        mediaId="VIDEO/gallery/petals"
        style={{ width: 170, height: 230 }}
        disableFullScreenPlay
        checkViewportVisibility
      />
    </Labelled>
    <Labelled label="starts by itself">
      <StoreMedia
        mediaId="VIDEO/gallery/evening"
        style={{ width: 170, height: 230 }}
        disableFullScreenPlay
        autoPlayVideo
      />
    </Labelled>
  </Row>
);

const Animations = () => (
  <View style={{ height: 500, marginHorizontal: -16, gap: 16 }}>
    <RemoteLottie id="order-placed.json" />
    <RemoteLottie id={MISSING} aspectRatio={0.2} showLoader />
  </View>
);

function Gallery() {
  const [picture, setPicture] = useState('');
  const open = (id: string) => () => setPicture(getMediaUrl(id, { width: 390 }));
  return (
    <SafeAreaProvider style={{ gap: 16 }}>
      <ImageGalleryList images={PICTURES.slice(0, 6)} />
      <ImageGalleryList images={PICTURES.slice(0, 1)} />
      <Row>
        <Button onPress={open('IMAGE/gallery/picture-7')}>One picture</Button>
        <Button onPress={() => setPicture(MISSING)}>A broken one</Button>
      </Row>
      <ImageGallery images={picture} visible={Boolean(picture)} onClose={() => setPicture('')} />
    </SafeAreaProvider>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'pictures', title: 'Pictures', Component: Pictures },
  { id: 'background', title: 'Picture behind content', Component: Background },
  { id: 'item-images', title: 'Pictures of an order', Component: Stacked },
  { id: 'tiles', title: 'Media tiles', Component: Tiles },
  { id: 'pressed-tiles', title: 'Media tiles to press', Component: PressedTiles },
  { id: 'videos', title: 'Videos', Component: Videos },
  { id: 'animations', title: 'Animations of the media host', Component: Animations },
  { id: 'gallery', title: 'Pictures to open', Component: Gallery },
  { id: 'long-list', title: '200 pictures', Component: LongList },
];
