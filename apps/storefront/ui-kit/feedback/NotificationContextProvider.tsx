import { getScreenSize, ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Portal } from '@storefront/design/Portal';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { type ReactNode, useEffect, useMemo } from 'react';
import { NotificationCard } from './NotificationCard';
import { type Notification, NotificationContext } from './NotificationContext';
import { useShownForAWhile } from './useShownForAWhile';

const TIMEOUT = 5000;

type Props = { children: ReactNode };

/** Shows one card at a time at the top, above all screens. */
export function NotificationContextProvider({ children }: Props) {
  const [shown, { show, hide, remove }] = useShownForAWhile<Notification>();

  const notifications = useMemo(
    () => ({
      showNotification(notification: Notification) {
        if (getScreenSize() !== ScreenSize.Large) show(notification, notification.timeout || TIMEOUT);
      },
      hideNotification: hide,
    }),
    [show, hide],
  );

  // The card may contain a seller's message to the shopper who has just left.
  useEffect(() => endsWithSession(remove), [remove]);

  const press = () => {
    remove();
    shown?.onPress?.();
  };

  return (
    <NotificationContext.Provider value={notifications}>
      {children}
      {shown && (
        <Portal>
          <NotificationCard {...shown} onPress={press} onSwipeAway={hide} onGone={remove} />
        </Portal>
      )}
    </NotificationContext.Provider>
  );
}
