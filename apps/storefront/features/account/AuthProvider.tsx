import { use, useId, useLayoutEffect } from 'react';
import { AuthModalContext } from './AuthModalContext';
import { AuthModal } from './components/login/AuthModal';

/**
 * The login card. The app has one and every open store another; the innermost draws it, because that one knows the
 * store.
 */
export function AuthProvider() {
  const card = use(AuthModalContext);
  const id = useId();
  const places = card?.places;

  useLayoutEffect(() => {
    places?.push(id);
    return () => void places?.splice(places.indexOf(id), 1);
  }, [places, id]);

  return card && <AuthModal open={card.isOpen && places?.at(-1) === id} onClose={card.close} />;
}
