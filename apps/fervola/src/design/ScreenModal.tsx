import { useIsInFront } from '@platform/useIsInFront';
// biome-ignore lint/style/noRestrictedImports: this is what the others take in its place.
import { Modal, type ModalProps } from 'react-native';

/** What floats over a screen belongs to it: a link that leads on leaves it behind, and "back" finds it again. */
export function ScreenModal({ visible = true, ...props }: ModalProps) {
  const isInFront = useIsInFront();
  return <Modal visible={visible && isInFront} {...props} />;
}
