import { useIsInFront } from '@platform/useIsInFront';
import { Modal, type ModalProps } from 'react-native';

/** A window of the phone's own, over everything else; it goes while another screen is in front of its own. */
export function PhoneWindow({ visible = true, ...rest }: ModalProps) {
  const isInFront = useIsInFront();
  return <Modal {...rest} visible={visible && isInFront} />;
}
