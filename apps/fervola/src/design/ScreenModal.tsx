import { useCovers } from '@platform/covers';
import { useIsInFront } from '@platform/useIsInFront';
// biome-ignore lint/style/noRestrictedImports: this is what the others take in its place.
import { Modal, type ModalProps } from 'react-native';

/** A modal that belongs to its screen: hidden while a link has led on, shown again after "back". */
export function ScreenModal({ visible = true, isLoader, ...props }: ModalProps & { isLoader?: boolean }) {
  const isShown = useIsInFront() && visible;
  useCovers(isShown, !isLoader);
  return <Modal visible={isShown} {...props} />;
}
