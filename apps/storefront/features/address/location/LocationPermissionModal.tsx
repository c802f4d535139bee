import { Modal } from '@storefront/design/overlays/Modal';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { Linking } from 'react-native';

type Props = { showModal: boolean; setShowModal: (isShown: boolean) => void };

/** Explains where the shopper can allow the app to use the phone's location. */
export function LocationPermissionModal(props: Props) {
  const color = 'color-primary-400';
  const texts = isPlatform('web')
    ? {
        description: 'Doriv does not have permission to use your location. Please enable in web settings',
        buttons: {
          primary: { title: { text: 'Okay', color }, dismissOnPress: true },
          secondary: { title: { text: '', color }, dismissOnPress: true },
        },
      }
    : {
        description: 'Please go to Settings to enable location services for Doriv',
        buttons: {
          primary: {
            title: { text: 'Settings', color },
            callback: () => Linking.openSettings(),
            dismissOnPress: true,
          },
          secondary: { title: { text: 'Cancel', color }, dismissOnPress: true },
        },
      };
  return <Modal {...props} {...texts} title="Enable Location Services" dismissOnPressingBackdrop />;
}
