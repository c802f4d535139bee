import { useIsRead } from '@platform/useIsRead';
import { Button } from '@storefront/design/controls/Button';
import { Box } from '@storefront/design/layout/Box';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Dialog } from '@storefront/design/overlays/Dialog';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ThreeDotsLoader } from '../loaders/ThreeDotsLoader';

type ButtonProps = ComponentProps<typeof Button>;

type Props = Pick<
  ComponentProps<typeof Dialog>,
  'onClose' | 'disableBackdropClose' | 'overlayStyle' | 'style'
> & {
  open?: boolean;
  title?: string;
  titleTextProps?: ComponentProps<typeof Text>;
  description?: string;
  cancelBtnText?: string;
  onPressCancel?: () => void;
  btnTertiaryProps?: ButtonProps;
  btnTertiaryExtraStyle?: StyleProp<ViewStyle>;
  continueBtnText?: string;
  onPressContinue?: () => void;
  btnCriticalProps?: ButtonProps;
  btnCriticalExtraStyle?: StyleProp<ViewStyle>;
  /** Shows a loader in the right button, and disables it. */
  loading?: boolean;
  onMount?: () => void;
};

export const DEFAULT_VALUES = { CANCEL_BTN_TEXT: 'No, continue', CONTINUE_BTN_TEXT: 'Yes, Cancel' };

/** Asks before something is deleted or cancelled. */
export function ConfirmDialog({
  open = true,
  onClose,
  disableBackdropClose = true,
  overlayStyle,
  style,
  title,
  titleTextProps,
  description,
  cancelBtnText,
  onPressCancel,
  btnTertiaryProps,
  btnTertiaryExtraStyle,
  continueBtnText,
  onPressContinue,
  btnCriticalProps,
  btnCriticalExtraStyle,
  loading = false,
  onMount,
}: Props) {
  const { value } = useTheme();
  const size = useScreenSize();
  const isLarge = size === ScreenSize.Large;
  const isRead = useIsRead(open);

  return (
    <Dialog
      open={open}
      onClose={onClose}
      onShow={onMount}
      disableBackdropClose={disableBackdropClose}
      overlayStyle={overlayStyle}
      style={[styles.dialog, isLarge && styles.large, style]}
    >
      <DialogContent>
        {title && (
          <Text category={isLarge ? 'h4' : 'h5'} weight="regular" {...titleTextProps}>
            {title}
          </Text>
        )}
        {description && (
          <Text category={isLarge ? 'b1' : 'b2'} color="medium" style={styles.description}>
            {description}
          </Text>
        )}
        <Box
          direction="row"
          gap="space-small"
          mt={isLarge || size === ScreenSize.Medium ? 'space-x-large' : 'space-medium'}
        >
          <Button
            color="rn_dls_tertiary"
            elevation={1}
            onPress={onPressCancel}
            textStyle={{ color: value.text_Highest_Emphasis }}
            style={[
              styles.button,
              { backgroundColor: value['color-background-secondary'] },
              btnTertiaryExtraStyle,
            ]}
            {...btnTertiaryProps}
          >
            {cancelBtnText || DEFAULT_VALUES.CANCEL_BTN_TEXT}
          </Button>
          <Button
            color="rn_dls_critical"
            elevation={1}
            disabled={loading}
            onPress={() => isRead() && onPressContinue?.()}
            style={[styles.button, btnCriticalExtraStyle]}
            {...btnCriticalProps}
          >
            {loading ? <ThreeDotsLoader /> : continueBtnText || DEFAULT_VALUES.CONTINUE_BTN_TEXT}
          </Button>
        </Box>
      </DialogContent>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: { width: '90%', maxWidth: '90%', borderRadius: 20 },
  large: { width: 340 },
  description: { marginTop: 8 },
  button: { flex: 1, paddingHorizontal: 8 },
});
