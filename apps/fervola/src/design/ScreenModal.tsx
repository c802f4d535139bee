import { useCovers } from '@platform/unreadPress';
import { useIsInFront } from '@platform/useIsInFront';
// biome-ignore lint/style/noRestrictedImports: this is what the others take in its place.
import { Modal, type ModalProps } from 'react-native';

/** A modal that belongs to its screen: hidden while a link has led on, shown again after "back". */
export function ScreenModal({ visible = true, ...props }: ModalProps) {
  const isShown = useIsInFront() && visible;
  useCovers(isShown);
  return <Modal visible={isShown} {...props} />;
}
