import { AboveKeyboard } from '@platform/AboveKeyboard';
import { useCovers } from '@platform/covers';
import { openKeyboard } from '@platform/openKeyboard';
import { useIsInFront } from '@platform/useIsInFront';
import { createContext } from '@storefront/shell/createContext';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { PortalHost } from '../Portal';

type Close = () => void;

/** The functions that close the overlays inside a window, the newest last. */
const InnerOverlaysContext = createContext<Close[] | null>(null);

/**
 * A native window above everything else, hidden while another screen is in front of its own. Overlays that
 * are opened inside lie within the window, which would cover them anywhere else.
 */
export function PhoneWindow({ visible = true, onRequestClose, children, ...rest }: ModalProps) {
  const isOpen = useIsInFront() && visible;
  useCovers(isOpen);
  const [overlays] = useState<Close[]>([]);
  return (
    <Modal
      onShow={openKeyboard}
      {...rest}
      visible={isOpen}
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

/**
 * For an overlay inside a window: only the window gets the back key and Escape, and passes them to its newest
 * overlay.
 */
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
