import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { SimpleMenu } from '@storefront/ui-kit/overlays/SimpleMenu';
import { ConfirmDialog } from '@storefront/ui-kit/widgets/ConfirmDialog';
import { useRef, useState } from 'react';
import { type HostInstance, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useClearCartOrSay } from './useClearCartOrSay';

type Props = { storeId: string; style?: StyleProp<ViewStyle> };

/** The actions for the whole cart. */
export function KebabMenu({ storeId, style }: Props) {
  const { value } = useTheme();
  const button = useRef<HostInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel="More"
        onPress={() => setIsOpen(true)}
        style={[styles.button, isOpen && { backgroundColor: value['color-background-secondary'] }, style]}
      >
        <SvgIcon icon="More" width={16} height={16} />
      </Pressable>
      {isOpen && (
        <SimpleMenu
          anchorEl={button.current}
          xOrigin="right"
          onClose={() => setIsOpen(false)}
          style={styles.menu}
        >
          <Pressable role="menuitem" onPress={() => setIsAsking(true)} style={styles.entry}>
            <Text category="b2" color="critical">
              Clear cart
            </Text>
          </Pressable>
        </SimpleMenu>
      )}
      <ClearCartConfirmationDialog
        showModal={isAsking}
        storeId={storeId}
        closeModal={() => {
          setIsAsking(false);
          setIsOpen(false);
        }}
      />
    </>
  );
}

type DialogProps = { showModal: boolean; closeModal: () => void; storeId: string };

function ClearCartConfirmationDialog({ showModal, closeModal, storeId }: DialogProps) {
  const clearCart = useClearCartOrSay(storeId);
  return (
    <ConfirmDialog
      open={showModal}
      onClose={closeModal}
      title="Clear cart?"
      description="Are you sure you want to clear your cart?"
      cancelBtnText="No, cancel"
      onPressCancel={closeModal}
      continueBtnText="Yes, clear"
      onPressContinue={() => {
        clearCart();
        closeModal();
      }}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  menu: { minWidth: 120, marginTop: 40 },
  entry: { paddingHorizontal: 16, paddingVertical: 8 },
});
