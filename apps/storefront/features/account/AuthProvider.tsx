import { useIsInFront } from '@platform/useIsInFront';
import { use, useEffectEvent, useId, useLayoutEffect } from 'react';
import { AuthModalContext } from './AuthModalContext';
import { AuthModal } from './components/login/AuthModal';

/**
 * The login card. The app has one and every open store another; the innermost in front draws it, because that one
 * knows the store. It goes when the store is left.
 */
export function AuthProvider() {
  const card = use(AuthModalContext);
  const id = useId();
  const places = card?.places;
  const isInFront = useIsInFront();
  const close = useEffectEvent(() => card?.close());

  useLayoutEffect(() => {
    if (!isInFront) return;
    places?.push(id);
    return () => {
      places?.splice(places.indexOf(id), 1);
      close();
    };
  }, [places, id, isInFront]);

  return card && <AuthModal open={card.isOpen && places?.at(-1) === id} onClose={card.close} />;
}
