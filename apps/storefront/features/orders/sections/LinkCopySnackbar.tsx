import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Portal } from '@storefront/design/Portal';
import { useIsDesktop, useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const LINK_COPY_SNACKBAR_CONSTANTS = { FALLBACK_MSSG: 'Unable to copy link.', MAX_SNACKBAR_WIDTH: 740 };

type Props = {
  text?: string;
  extraStyle?: StyleProp<ViewStyle>;
  canShowSnackbar: boolean;
  dismissSnackbar: () => void;
};

/** Says whether a link was copied. */
export function LinkCopySnackbar({ text = '', extraStyle, canShowSnackbar, dismissSnackbar }: Props) {
  const isLarge = useIsDesktop();
  const isDesktopWeb = useIsDesktopWeb();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { FALLBACK_MSSG, MAX_SNACKBAR_WIDTH: maxWidth } = LINK_COPY_SNACKBAR_CONSTANTS;
  if (!canShowSnackbar) return null;

  return (
    <Portal>
      <Snackbar
        isActive
        onSnackBarDismiss={dismissSnackbar}
        accessoryLeft={<SvgIcon icon="InfoFilled" width={20} height={20} color="color-basic-0" />}
        touchableRight={
          <SvgIcon
            icon="CrossFilled"
            width={20}
            height={20}
            color="color-basic-0"
            accessibilityLabel="Close"
            hitSlop={6}
            onPress={dismissSnackbar}
          />
        }
        childrenStyle={isLarge ? styles.largeText : styles.text}
        style={[
          styles.bar,
          { bottom: bottom + 16 },
          isLarge && { maxWidth },
          isDesktopWeb && { marginLeft: (width - maxWidth) / 2 },
          extraStyle,
        ]}
      >
        {text.trim() || FALLBACK_MSSG}
      </Snackbar>
    </Portal>
  );
}

const styles = StyleSheet.create({
  bar: { left: 16, right: 16, borderRadius: 16 },
  text: { fontSize: 13, lineHeight: 16, letterSpacing: -0.3 },
  largeText: { fontSize: 16, lineHeight: 19, letterSpacing: -0.3 },
});
