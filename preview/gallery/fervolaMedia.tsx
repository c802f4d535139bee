import { Icon, IconType, InlineChip, Text } from '@fervola/design';
import * as icons from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { MediaCard } from '@fervola/design/media/MediaCard';
import { StorySlider } from '@fervola/design/media/StorySlider';
import { VideoCard } from '@fervola/design/media/VideoCard';
import { COLORS } from '@fervola/design/theme/colors';
import { type ComponentType, Fragment, useState } from 'react';
import { Image, View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

export { Frame } from './fervola';

const { default: images, SvgIcon, Ribbon, pin, ...drawings } = icons;

/** White drawings, and those made for pictures. */
const ON_DARK = new Set([
  'TickIcon',
  'ChervonRight',
  'HelpFilledIcon',
  'OfferIconWhite',
  'HeartIconFilledSelected',
  'HeartIconUnfilledUnselected',
  'HeartIconFilledSelectedRDP',
  'HeartIconUnfilledUnselectedRDP',
  'ShareIcon',
]);
const SCENES = [
  'BackgroundTick',
  'ErrorIcon',
  'ConfettiOverlay',
  'DashedLineIcon',
  'LeftCutIcon',
  'RightCutIcon',
  'LiteModePayBillIcon',
  'StarBgIcon',
];

const tile = {
  width: 82,
  height: 64,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
} as const;

function Labelled({ name, children, isDark }: { name: string; children: React.ReactNode; isDark?: boolean }) {
  return (
    <View style={{ width: 82 }}>
      <View style={[tile, { backgroundColor: isDark ? '#5B4A44' : COLORS.light.background_Secondary_Alpha }]}>
        {children}
      </View>
      <Text variant="captionText" textAlign="center" numberOfLines={1}>
        {name}
      </Text>
    </View>
  );
}

const grid = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

const LineIcons = () => (
  <View style={grid}>
    {Object.values(IconType)
      .filter(type => typeof type === 'number' && type !== IconType.Back24Unfilled)
      .map(type => (
        <Labelled key={type} name={IconType[type as IconType]}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
            <Icon type={type as IconType} size={12} />
            <Icon type={type as IconType} size={16} />
            <Icon type={type as IconType} size={24} />
          </View>
        </Labelled>
      ))}
  </View>
);

const Drawings = () => (
  <View style={grid}>
    {Object.entries<ComponentType>(drawings)
      .filter(([name]) => !SCENES.includes(name))
      .map(([name, Drawing]) => (
        <Labelled key={name} name={name} isDark={ON_DARK.has(name)}>
          <SvgIcon Icon={Drawing} fillColor="#fff" />
        </Labelled>
      ))}
  </View>
);

const Scenes = () => (
  <Fragment>
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' }}>
      <icons.ErrorIcon />
      <icons.LiteModePayBillIcon />
    </View>
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <icons.StarBgIcon />
      <Text variant="discount_Header_H2" color="text_Button_Primary" style={{ position: 'absolute' }}>
        50% OFF
      </Text>
    </View>
    <icons.ConfettiOverlay width="100%" />
    <View style={{ height: 28, alignItems: 'center', justifyContent: 'center' }}>
      <SvgIcon Icon={icons.LeftCutIcon} style={{ position: 'absolute', left: 0, top: 0 }} />
      <icons.DashedLineIcon width="84%" />
      <SvgIcon Icon={icons.RightCutIcon} style={{ position: 'absolute', right: 0, top: 0 }} />
    </View>
    <Ribbon width={94} text="New" />
    <Ribbon width={94} text="Candlelight dinners" gradientColors={['#1BA672', '#0C7266']} />
    <icons.BackgroundTick />
  </Fragment>
);

const Pictures = () => (
  <View style={grid}>
    {Object.entries(images).map(([name, source]) => (
      <View key={name} style={{ width: 170, gap: 4 }}>
        <Image
          source={source}
          resizeMode="contain"
          style={{ width: 170, height: 130, backgroundColor: '#E8D9D0' }}
        />
        <Text variant="captionText">{name}</Text>
      </View>
    ))}
  </View>
);

const ROOM = 'v1/rooms/courtyard.jpg';
const CLIP = { type: 'VIDEO', url: 'v1/clips/steam.mp4', placeholder: { url: 'v1/clips/steam.jpg' } };
const MISSING = 'http://localhost:1/missing.png';

function Stories() {
  const [opened, setOpened] = useState('nothing');
  const [isPaused, setIsPaused] = useState(false);
  const [isShown, setIsShown] = useState(true);
  return (
    <View style={{ marginHorizontal: -16, gap: 12 }}>
      {isShown && (
        <StorySlider
          sourceScreen="Detail"
          id="42"
          data={[
            { type: 'IMAGE', url: ROOM, link: 'first' },
            CLIP,
            { type: 'IMAGE', url: 'v1/dishes/pasta/pasta.jpg', link: 'third', hideBottomGradient: true },
            { type: 'IMAGE', url: MISSING },
            { type: 'IMAGE' },
          ]}
          enableCenterTap
          onCenterPress={(link, index) => setOpened(`${link} at ${index}`)}
          isPause={isPaused}
        />
      )}
      <View style={{ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }}>
        <InlineChip label="Paused" isSelected={isPaused} onPress={() => setIsPaused(!isPaused)} />
        <InlineChip label="Shown" isSelected={isShown} onPress={() => setIsShown(!isShown)} />
        <Text>{`Opened: ${opened}`}</Text>
      </View>
      <Text style={{ paddingHorizontal: 16 }}>One story, and none</Text>
      <StorySlider data={[{ type: 'IMAGE', url: ROOM }]} isMastHead />
      <StorySlider data={[]} />
    </View>
  );
}

const Videos = () => (
  <Fragment>
    <MediaCard
      type="VIDEO"
      mediaUrl={CLIP.url}
      placeholderUrl={CLIP.placeholder.url}
      width={358}
      height={200}
    />
    <VideoCard
      uri={formatCloudinaryUrl(CLIP.url, 358, 0, true)}
      showPauseIcon
      isPaused
      style={{ height: 200 }}
    />
    <View style={{ height: 220 }}>
      <VideoCard uri={CLIP.url} thumbnail={formatCloudinaryUrl(CLIP.placeholder.url, 358)} showControls />
    </View>
    <VideoCard uri={MISSING} thumbnail={formatCloudinaryUrl(ROOM, 358)} style={{ height: 120 }} />
  </Fragment>
);

const Images = () => (
  <Fragment>
    <ImageWithLoader imageUrl={formatCloudinaryUrl(ROOM, 200)} width={200} showLoader />
    <ImageWithLoader imageUrl={formatCloudinaryUrl(ROOM, 100)} height={60} />
    <ImageWithLoader imageUrl={MISSING} width={160} height={100} showLoader />
    <ImageAutoScale source={{ uri: formatCloudinaryUrl(ROOM, 300) }} width={300} />
    <ImageAutoScale source={{ uri: formatCloudinaryUrl('fervola/yelvo_cropped_latest.png') }} height={40} />
    <MediaCard type="IMAGE" width={200} height={120} />
  </Fragment>
);

export const ENTRIES: GalleryEntry[] = [
  { id: 'line-icons', title: 'Line icons', Component: LineIcons },
  { id: 'drawings', title: 'Drawings', Component: Drawings },
  { id: 'scenes', title: 'Large drawings', Component: Scenes },
  { id: 'stories', title: 'Stories', Component: Stories },
  { id: 'videos', title: 'Videos', Component: Videos },
  { id: 'images', title: 'Images', Component: Images },
  { id: 'pictures', title: 'Packaged pictures', Component: Pictures },
];
