import { StoreContext } from '@storefront/features/store/data/StoreContext';
import { useMemo } from 'react';
import { AuthModal } from './components/login/AuthModal';
import type { LoginRequest } from './data/loginDialog';

type Props = LoginRequest & { close: () => void };

export const LoginDialog = ({ store, close }: Props) => (
  <StoreContext value={useMemo(() => ({ store }), [store])}>
    <AuthModal open onClose={close} />
  </StoreContext>
);
