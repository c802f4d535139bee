import { Portal } from '@storefront/design/Portal';
import { useMemo } from 'react';
import { AuthCard } from './AuthCard';
import { AuthContext } from './AuthContext';
import { AuthStack } from './AuthStack';

type Props = {
  open?: boolean;
  onClose: () => void;
  /** Shows the login as a screen, instead of as a card over one. */
  fullscreen?: boolean;
};

/** The storefront's own login, for when no host app can log the shopper in. */
export function AuthModal({ open = false, onClose, fullscreen = false }: Props) {
  const place = useMemo(() => ({ exit: onClose, fullscreen }), [onClose, fullscreen]);

  if (fullscreen) {
    return (
      <AuthContext value={place}>
        <AuthStack />
      </AuthContext>
    );
  }
  if (!open) return null;
  return (
    <Portal isModal>
      <AuthContext value={place}>
        <AuthCard onClose={onClose} />
      </AuthContext>
    </Portal>
  );
}
