import { Button } from '@storefront/design/controls/Button';
import { Provider } from '@storefront/design/Provider';
import { Text } from '@storefront/design/text/Text';
import { CdnImage } from '@storefront/ui-kit';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { MEDIA_SOURCE_DATA } from '@storefront/ui-kit/media-upload';
import type { UploadedMedia } from '@storefront/ui-kit/media-upload/MediaFile';
import { MediaUploadModal } from '@storefront/ui-kit/media-upload/MediaUploadModal';
import { MediaUploadWrapperModal } from '@storefront/ui-kit/media-upload/MediaUploadWrapperModal';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { settings } from '../settings';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

type ModalProps = { onUpload: (uploaded?: UploadedMedia[]) => void };

const outcome = (uploaded?: UploadedMedia[]) =>
  uploaded ? (uploaded.length ? `Uploaded ${uploaded.length}` : 'Nothing uploaded') : 'Nothing picked';

/** A screen with attachments: it mounts the modal for each pick, and keeps the ids. */
function Attachments({ Modal }: { Modal: ComponentType<ModalProps> }) {
  const [isOpen, setIsOpen] = useState(false);
  const [told, setTold] = useState('');
  const [media, setMedia] = useState<UploadedMedia[]>([]);

  return (
    <View style={{ gap: 12 }}>
      <Button onPress={() => setIsOpen(true)}>Attach</Button>
      <Text>{told}</Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {media.map(({ type, mediaId }) =>
          type === 'image' ? (
            <CdnImage key={mediaId} id={mediaId} width={80} height={80} testID="attachment" />
          ) : (
            <Text key={mediaId}>{mediaId}</Text>
          ),
        )}
      </View>
      {isOpen && (
        <Modal
          onUpload={uploaded => {
            setIsOpen(false);
            setTold(outcome(uploaded));
            setMedia(kept => [...kept, ...(uploaded ?? [])]);
          }}
        />
      )}
    </View>
  );
}

const entry = (id: string, title: string, Modal: ComponentType<ModalProps>): GalleryEntry => ({
  id,
  title,
  Component: () => (
    <View style={{ height: 420 }}>
      <SafeAreaProvider>
        <Provider theme={settings.theme}>
          <ToastProvider>
            <Attachments Modal={Modal} />
          </ToastProvider>
        </Provider>
      </SafeAreaProvider>
    </View>
  ),
});

export const ENTRIES: GalleryEntry[] = [
  entry('one-photo', 'One photo, as in a chat', ({ onUpload }) => (
    <MediaUploadWrapperModal onUpload={onUpload} bottomOffset={120} />
  )),
  entry('many-photos', 'Up to 30 photos', ({ onUpload }) => (
    <MediaUploadModal onUpload={onUpload} limit={30} />
  )),
  entry('any-file', 'Photo, video or document', ({ onUpload }) => (
    <MediaUploadModal
      onUpload={onUpload}
      supportedMediaTypes={['photo', 'video']}
      limit={5}
      title="Upload files"
      sourceData={MEDIA_SOURCE_DATA}
      mediaSource="PRIVATE_ASSET"
    />
  )),
];
