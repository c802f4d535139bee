import { platformOS } from '@platform/platformOS';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useKeyboardHeight } from '@storefront/ui-kit/hooks/useKeyboard';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MAX_BOTTOM_SHEET_HEIGHT } from './constants';

type Props = { open: boolean; onClose: () => void; maxHeight?: number; children: ReactNode };

/**
 * The sheet around the login's steps on a phone. A press beside it is ignored, so that nothing typed is lost.
 */
export function LoginSheet({ open, onClose, maxHeight = MAX_BOTTOM_SHEET_HEIGHT, children }: Props) {
  const { value } = useTheme();
  const keyboardHeight = useKeyboardHeight();
  // Android moves the sheet above the keyboard by itself.
  const marginBottom = platformOS === 'ios' ? keyboardHeight : 0;

  return (
    <BottomSheet open={open} onClose={onClose} disableBackdropClose style={[styles.frame, { marginBottom }]}>
      <DialogContent
        ph={0}
        pv={0}
        style={[styles.sheet, { maxHeight, backgroundColor: value['color-basic-0'] }]}
      >
        {children}
      </DialogContent>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent' },
  sheet: { flexShrink: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
});
