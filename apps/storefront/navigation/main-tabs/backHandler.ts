import { platformOS } from '@platform/platformOS';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { BackHandler } from 'react-native';

/** Leaves the storefront for the host app. */
export function backHandler() {
  if (platformOS === 'android') BackHandler.exitApp();
  BrenzoRNModule.getInstance().exit();
}
