import { VideoPlayer } from '@platform/VideoPlayer';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { PhoneWindow } from '@storefront/design/overlays/PhoneWindow';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import {
  FlatList,
  Image,
  Pressable,
  StatusBar,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '../loaders/ActionButton';
import type { MediaFile } from './MediaFile';
import { getPickerErrorMessage } from './pickMedia';

export type PreviewHeaderProps = {
  onBack: () => void;
  style: StyleProp<ViewStyle>;
  backIconColor: Color;
  title: ReactNode;
};

type Props = {
  /** Contains at least one file. */
  media: readonly MediaFile[];
  /** Called without media when the shopper leaves. Resolves with true when nothing was stored. */
  onUpload: (media?: readonly MediaFile[]) => unknown;
  btnText?: string;
  onError?: (error: unknown) => void;
  HeaderComponent: ComponentType<PreviewHeaderProps>;
  onDismiss?: () => void;
};

const THUMBNAIL = 64;
const THUMBNAIL_GAP = 2;
const STRIP_MARGIN = SpacingValue['space-medium'];

const isVideo = ({ type }: MediaFile) => type.startsWith('video');

/** Shows the picked files before they are uploaded. */
export function MediaPreviewScreenModal({
  media,
  onUpload,
  btnText = 'Upload',
  onError,
  HeaderComponent,
  onDismiss,
}: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [selected, setSelected] = useState(0);
  const [isUploading, setIsUploading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, as a second press may come before the first one is drawn.
  const isRunning = useRef(false);
  const background = { backgroundColor: value['color-basic-100'] };
  const file = media[selected];
  const leave = () => void onUpload();

  const upload = async () => {
    if (isRunning.current || !media.length) return;
    isRunning.current = true;
    setIsUploading(true);
    setHasFailed(false);
    try {
      setHasFailed((await onUpload(media)) === true);
    } catch (error) {
      setHasFailed(true);
      onError?.(error);
    }
    isRunning.current = false;
    setIsUploading(false);
  };

  return (
    <PhoneWindow animationType="slide" onRequestClose={leave} onDismiss={onDismiss}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.screen, background]}>
        <HeaderComponent
          onBack={leave}
          style={background}
          backIconColor="color-basic-0"
          title={
            <Text category="h4" color="color-basic-0" numberOfLines={1} style={styles.title}>
              {media.length === 1 ? 'Confirm Media' : `Preview ${media.length} Media`}
            </Text>
          }
        />
        <View style={styles.stage}>
          {file &&
            (isVideo(file) ? (
              <VideoPlayer key={file.path} uri={file.path} controls muted style={StyleSheet.absoluteFill} />
            ) : (
              <Image
                source={{ uri: file.path }}
                resizeMode="contain"
                aria-label={file.fileName}
                style={StyleSheet.absoluteFill}
              />
            ))}
        </View>
        {media.length > 1 && (
          <FlatList
            horizontal
            data={media}
            keyExtractor={(_, index) => String(index)}
            extraData={selected}
            renderItem={({ item, index }) => (
              <Thumbnail
                file={item}
                label={`${index + 1} of ${media.length}`}
                isSelected={index === selected}
                onPress={() => setSelected(index)}
              />
            )}
            getItemLayout={(_, index) => ({
              length: THUMBNAIL + THUMBNAIL_GAP,
              offset: STRIP_MARGIN + (THUMBNAIL + THUMBNAIL_GAP) * index,
              index,
            })}
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.thumbnails}
          />
        )}
        <View style={[styles.footer, { paddingBottom: SpacingValue['space-large'] + bottom }]}>
          {hasFailed && (
            <Text
              category="b2"
              color="color-basic-0"
              role="alert"
              accessibilityLiveRegion="polite"
              style={styles.failure}
            >
              {getPickerErrorMessage('others')}
            </Text>
          )}
          <ActionButton loading={isUploading} disabled={false} size="large" onPress={upload}>
            {btnText}
          </ActionButton>
        </View>
      </View>
    </PhoneWindow>
  );
}

type ThumbnailProps = { file: MediaFile; label: string; isSelected: boolean; onPress: () => void };

function Thumbnail({ file, label, isSelected, onPress }: ThumbnailProps) {
  const { value } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-selected={isSelected}
      onPress={onPress}
      style={!isSelected && styles.unselected}
    >
      {isVideo(file) ? (
        <View style={[styles.thumbnail, styles.video, { backgroundColor: value['color-basic-75'] }]}>
          <SvgIcon icon="Play" color="color-basic-0" />
        </View>
      ) : (
        <Image source={{ uri: file.path }} style={styles.thumbnail} />
      )}
      {isSelected && (
        <View style={[StyleSheet.absoluteFill, { borderWidth: 1, borderColor: value['color-primary'] }]} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { lineHeight: 24, marginTop: 2 },
  stage: { flex: 1, marginVertical: 3 * SpacingValue['space-large'] },
  strip: { flexGrow: 0, marginBottom: 40 },
  // A few thumbnails are centred; many start at the edge.
  thumbnails: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: THUMBNAIL_GAP,
    paddingHorizontal: STRIP_MARGIN,
  },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL },
  unselected: { opacity: 0.6 },
  video: { alignItems: 'center', justifyContent: 'center' },
  failure: { textAlign: 'center', marginBottom: 12 },
  footer: { paddingTop: SpacingValue['space-large'], paddingHorizontal: SpacingValue['space-medium'] },
});
