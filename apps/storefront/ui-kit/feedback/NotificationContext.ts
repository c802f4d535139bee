import { createContext } from '@storefront/shell/createContext';

export type Notification = {
  title: string;
  description?: string;
  /** Address of a picture. */
  avatar?: string;
  onPress?: () => void;
  /** Milliseconds until the card goes by itself. */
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
