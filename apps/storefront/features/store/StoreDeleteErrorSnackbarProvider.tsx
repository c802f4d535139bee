import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStoreInfo } from './data/StoreContext';
import { useStoreDeletedErrorSnackbarHandler } from './data/StoreDeletedErrorSnackbarContext';
import { useStoreReset } from './useStoreReset';

type Props = {
  /** Places the notice above a bar of the screen, on wide screens. */
  addBottomMargin?: boolean;
  /** For screens that reach to the phone's lower edge. */
  addBottomPadding?: boolean;
};

/** Says that the open store no longer exists; once the shopper has read that, the store is left. */
export function StoreDeleteErrorSnackbarProvider({ addBottomMargin, addBottomPadding }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useStoreDeletedErrorSnackbarHandler();
  const reset = useStoreReset(useStoreInfo(false)?.storeId ?? '');
  const place = useSelectScreen<ViewStyle>({
    [ScreenSize.Large]: { maxWidth: 600, marginBottom: 40 },
    [ScreenSize.Medium]: { maxWidth: 600, marginBottom: addBottomMargin ? 40 : 0 },
    default: {
      paddingBottom: addBottomPadding && !isPlatform('web') ? bottom : SpacingValue['space-medium'],
    },
  });

  const acknowledge = () => {
    setIsOpen(false);
    reset();
  };
  return (
    <Snackbar
      isActive={isOpen}
      isAutoDismiss={false}
      accessoryLeft={<SvgIcon icon="Warning" color="color-critical" />}
      touchableRight={{ text: 'OK, GOT IT', onPress: acknowledge }}
      style={[styles.notice, place]}
    >
      Whoops! This store isn't available anymore. It may have been deleted by the Seller
    </Snackbar>
  );
}

const styles = StyleSheet.create({ notice: { marginHorizontal: 'auto', zIndex: 2 } });
