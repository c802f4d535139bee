import { useIsInFront } from '@platform/useIsInFront';
import { Modal, type ModalProps } from 'react-native';
import { PortalHost } from '../Portal';

/**
 * A window of the phone's own, over everything else; it goes while another screen is in front of its own. Overlays that
 * are opened inside it lie in it: elsewhere it would hide them.
 */
export function PhoneWindow({ visible = true, children, ...rest }: ModalProps) {
  const isInFront = useIsInFront();
  return (
    <Modal {...rest} visible={visible && isInFront}>
      <PortalHost>{children}</PortalHost>
    </Modal>
  );
}
