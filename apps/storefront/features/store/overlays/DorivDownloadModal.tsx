import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { Modal } from '@storefront/design/overlays/Modal';
import { Portal } from '@storefront/design/Portal';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { DownloadModalContent } from './DownloadModalContent';

type Props = { showModal: boolean; closeModal: () => void };

/** Invites shoppers to open a store of their own. */
export function DorivDownloadModal({ showModal, closeModal }: Props) {
  const window = useWindowDimensions();
  const isLarge = useIsDesktop();
  if (!showModal) return null;

  if (isLarge) {
    const width = 0.4 * window.width;
    return (
      <Modal
        showModal
        setShowModal={closeModal}
        modalStyles={{ modalBodyStyle: [styles.body, { width, maxWidth: width }] }}
        component={<DownloadModalContent closeModal={closeModal} />}
      />
    );
  }
  return (
    <Portal isModal>
      <Page closeModal={closeModal} />
    </Portal>
  );
}

function Page({ closeModal }: Pick<Props, 'closeModal'>) {
  useHardwareBack(closeModal);
  useEscapeKey(closeModal);
  return <DownloadModalContent closeModal={closeModal} />;
}

const styles = StyleSheet.create({ body: { maxHeight: '80%', padding: 0, borderRadius: 8 } });
