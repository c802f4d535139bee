import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Provider } from '@storefront/design/Provider';
import { NotificationContext } from '@storefront/shell/feedback/NotificationContext';
import { NotificationContextProvider } from '@storefront/shell/feedback/NotificationContextProvider';
import { ToastProvider } from '@storefront/shell/feedback/ToastProvider';
import { useToast } from '@storefront/shell/feedback/useToast';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { settings } from '../settings';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

function PhoneScreen({ children }: { children: ReactNode }) {
  return (
    <View style={{ height: 700 }}>
      <SafeAreaProvider>
        <Provider theme={settings.theme}>
          <ToastProvider>
            <NotificationContextProvider>{children}</NotificationContextProvider>
          </ToastProvider>
        </Provider>
      </SafeAreaProvider>
    </View>
  );
}

function Toasts() {
  const [showToast, hideToast] = useToast();
  return (
    <View style={{ gap: 12, alignItems: 'flex-start' }}>
      <Button onPress={() => showToast('Link copied!')}>Short toast</Button>
      <Button
        onPress={() =>
          showToast(
            'This shop closed a moment ago. Your cart is kept, and we tell you as soon as it opens again.',
            6000,
          )
        }
      >
        Long toast
      </Button>
      <Button
        onPress={() =>
          showToast('Coupon code copied!', 2500, {
            accessoryLeft: <SvgIcon icon="TickFilled" width={20} height={20} color="color-positive" />,
          })
        }
      >
        Toast with an icon
      </Button>
      <Button color="secondary" onPress={hideToast}>
        Hide
      </Button>
    </View>
  );
}

function Notifications() {
  const { showNotification } = useContext(NotificationContext);
  return (
    <View style={{ gap: 12, alignItems: 'flex-start', marginTop: 160 }}>
      <Button onPress={() => showNotification({ title: 'Lamp House', description: 'Yes, in brass too.' })}>
        Short message
      </Button>
      <Button
        onPress={() =>
          showNotification({
            title: 'The Old Town Candle and Lantern Company',
            description:
              'Your lantern left our workshop this morning. It travels by road, so give it three days, and mind the glass when you open the box.',
          })
        }
      >
        Long message
      </Button>
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  {
    id: 'error-view',
    title: 'Error view',
    Component: () => (
      <PhoneScreen>
        <GenericErrorView onRetry={() => {}} />
      </PhoneScreen>
    ),
  },
  {
    id: 'toast',
    title: 'Toast',
    Component: () => (
      <PhoneScreen>
        <Toasts />
      </PhoneScreen>
    ),
  },
  {
    id: 'notification',
    title: 'Top banner',
    Component: () => (
      <PhoneScreen>
        <Notifications />
      </PhoneScreen>
    ),
  },
];
