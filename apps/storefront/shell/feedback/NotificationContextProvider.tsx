import { getScreenSize, ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Portal } from '@storefront/design/Portal';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { NotificationCard } from './NotificationCard';
import { type Notification, NotificationContext } from './NotificationContext';

const TIMEOUT = 5000;

type Props = { children: ReactNode };
type Shown = Notification & { leaving: boolean };

/** Shows one card at a time at the top, above every screen. */
export function NotificationContextProvider({ children }: Props) {
  const [shown, setShown] = useState<Shown | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const notifications = useMemo(() => {
    const hideNotification = () => {
      clearTimeout(timer.current);
      setShown(current => current && { ...current, leaving: true });
    };
    const showNotification = (notification: Notification) => {
      if (getScreenSize() === ScreenSize.Large) return;
      clearTimeout(timer.current);
      setShown({ ...notification, leaving: false });
      timer.current = setTimeout(hideNotification, notification.timeout || TIMEOUT);
    };
    return { showNotification, hideNotification };
  }, []);

  const press = () => {
    clearTimeout(timer.current);
    setShown(null);
    shown?.onPress?.();
  };

  return (
    <NotificationContext.Provider value={notifications}>
      {children}
      {shown && (
        <Portal>
          <NotificationCard
            {...shown}
            onPress={press}
            onSwipeAway={notifications.hideNotification}
            onGone={() => setShown(null)}
          />
        </Portal>
      )}
    </NotificationContext.Provider>
  );
}
