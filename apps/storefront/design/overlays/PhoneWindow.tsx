import { AboveKeyboard } from '@platform/AboveKeyboard';
import { openKeyboard } from '@platform/openKeyboard';
import { useIsInFront } from '@platform/useIsInFront';
import { createContext } from '@storefront/shell/createContext';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { PortalHost } from '../Portal';

type Close = () => void;

/** How to close what is open inside a window, the newest last. */
const InnerOverlaysContext = createContext<Close[] | null>(null);

/**
 * A window of the phone's own, over everything else; it goes while another screen is in front of its own. Overlays that
 * are opened inside it lie in it: elsewhere it would hide them.
 */
export function PhoneWindow({ visible = true, onRequestClose, children, ...rest }: ModalProps) {
  const isInFront = useIsInFront();
  const [overlays] = useState<Close[]>([]);
  return (
    <Modal
      onShow={openKeyboard}
      {...rest}
      visible={visible && isInFront}
      onRequestClose={event => {
        const closeNewest = overlays.at(-1);
        if (closeNewest) closeNewest();
        else onRequestClose?.(event);
      }}
    >
      <InnerOverlaysContext value={overlays}>
        <AboveKeyboard>
          <PortalHost>{children}</PortalHost>
        </AboveKeyboard>
      </InnerOverlaysContext>
    </Modal>
  );
}

/** For an overlay: inside a window nobody but that hears the back key or Escape, and passes it on to the newest. */
export function useWindowBack(onBack: Close, isActive = true) {
  const overlays = use(InnerOverlaysContext);
  const answer = useEffectEvent(onBack);
  useEffect(() => {
    if (!overlays || !isActive) return;
    const listener = () => answer();
    overlays.push(listener);
    return () => void overlays.splice(overlays.indexOf(listener), 1);
  }, [overlays, isActive]);
}
