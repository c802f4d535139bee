import { createContext } from '@storefront/shell/createContext';

export type Notification = {
  title: string;
  description?: string;
  /** The address of a picture. */
  avatar?: string;
  onPress?: () => void;
  /** Milliseconds until the card disappears. */
  timeout?: number;
};

type Notifications = {
  showNotification: (notification: Notification) => void;
  hideNotification: () => void;
};

export const NotificationContext = createContext<Notifications>({
  showNotification() {},
  hideNotification() {},
});
