import { Modal } from '@storefront/design/overlays/Modal';
import { useTheme } from '@storefront/design/theme/useTheme';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import type { ComponentProps } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = Omit<ComponentProps<typeof Modal>, 'animation' | 'modalStyles'> & {
  keyboardAwareProps?: ComponentProps<typeof KeyboardAwareView>;
  modalStyles?: { modalBodyStyle?: StyleProp<ViewStyle> };
};

/** A sheet at the bottom of the window that rises with the keyboard. */
export function KeyboardAwareBottomModal({
  setShowModal,
  component,
  dismissOnPressingBackdrop,
  keyboardAwareProps,
  modalStyles,
  ...rest
}: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const pressBeside = () => {
    Keyboard.dismiss();
    if (dismissOnPressingBackdrop) setShowModal(false);
  };

  return (
    <Modal
      {...rest}
      setShowModal={setShowModal}
      animation={{ type: 'slideFromBottom' }}
      modalStyles={{ backdropStyle: styles.bottom, modalBodyStyle: styles.frame }}
      component={
        <Pressable accessible={false} tabIndex={-1} onPress={pressBeside} style={styles.full}>
          <KeyboardAwareView {...keyboardAwareProps} style={styles.bottom}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              // Without a handler, a press on the sheet would reach the backdrop and close it.
              onPress={() => {}}
              style={[
                styles.sheet,
                { backgroundColor: value['color-background-primary'], paddingBottom: bottom + 20 },
                modalStyles?.modalBodyStyle,
              ]}
            >
              {component}
            </Pressable>
          </KeyboardAwareView>
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  frame: {
    width: '100%',
    maxWidth: '100%',
    height: '100%',
    padding: 0,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
});
