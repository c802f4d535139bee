import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useModalFocus } from '@platform/useModalFocus';
import { Logger } from '@storefront/shell/Logger';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type HostInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../controls/Button';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { Text } from '../text/Text';
import { type Color, colorOf } from '../theme/colorOf';
import { noFocusRing } from '../theme/noFocusRing';
import { useTheme } from '../theme/useTheme';
import { Overlay } from './Overlay';
import { PhoneWindow } from './PhoneWindow';

type ModalButton = {
  title: { text: string; color?: Color };
  callback?: () => unknown;
  dismissOnPress?: boolean;
};

type Content = {
  component?: ReactNode;
  /** Without a `component`: a title, a description under it, and text buttons. */
  title?: string;
  description?: string;
  buttons?: { primary?: ModalButton; secondary?: ModalButton };
  setShowModal: (open: boolean) => void;
};

type OpenModalProps = Content & {
  dismissOnPressingBackdrop?: boolean;
  modalStyles?: { backdropStyle?: StyleProp<ViewStyle>; modalBodyStyle?: StyleProp<ViewStyle> };
  animation?: { type?: 'fade' | 'slideFromBottom'; duration?: number };
};

type Props = OpenModalProps & { showModal: boolean };

/** A window of its own above everything, including overlays. */
export function Modal({ showModal, ...rest }: Props) {
  if (!showModal) return null;
  return (
    <PhoneWindow
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => rest.setShowModal(false)}
    >
      <OpenModal {...rest} />
    </PhoneWindow>
  );
}

const SLIDE = 250;

function OpenModal({
  setShowModal,
  dismissOnPressingBackdrop = false,
  modalStyles,
  animation: { type = 'fade', duration = 250 } = {},
  component,
  ...titled
}: OpenModalProps) {
  const { value } = useTheme();
  const presence = useAnimatedValue(0);
  const body = useRef<HostInstance>(null);
  useModalFocus(body);

  useEffect(() => {
    const motion = Animated.timing(presence, { toValue: 1, duration, useNativeDriver: NATIVE_DRIVER });
    motion.start();
    return () => motion.stop();
  }, [presence, duration]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [SLIDE, 0] });
  return (
    <Animated.View
      style={[
        styles.backdrop,
        { backgroundColor: value['color-overlay-primary'], opacity: presence },
        modalStyles?.backdropStyle,
      ]}
    >
      <Overlay onPress={dismissOnPressingBackdrop ? () => setShowModal(false) : undefined} />
      <Animated.View
        ref={body}
        tabIndex={-1}
        style={[
          styles.body,
          { backgroundColor: value['color-background-primary'] },
          type === 'slideFromBottom' && { transform: [{ translateY }] },
          modalStyles?.modalBodyStyle,
        ]}
      >
        {component ?? <TitledContent {...titled} setShowModal={setShowModal} />}
      </Animated.View>
    </Animated.View>
  );
}

function TitledContent({ title, description, buttons = {}, setShowModal }: Content) {
  const { value } = useTheme();

  const press = ({ callback, dismissOnPress }: ModalButton) => {
    run(callback);
    if (dismissOnPress) setShowModal(false);
  };

  return (
    <View style={styles.titled}>
      {title && (
        <Text category="h5" weight="bold" color="highest" role="heading">
          {title}
        </Text>
      )}
      {description && <Text category="b2">{description}</Text>}
      <View style={styles.buttons}>
        {(['secondary', 'primary'] as const).map(kind => {
          const button = buttons[kind];
          if (!button) return null;
          const { text, color = 'color-primary' } = button.title;
          return (
            <Button
              key={kind}
              color="tertiary"
              size="small"
              testID={`${kind}-btn`}
              textStyle={{ color: colorOf(value, color) }}
              onPress={() => press(button)}
            >
              {text}
            </Button>
          );
        })}
      </View>
    </View>
  );
}

/** Nothing awaits the callback, so its failure is logged here. */
async function run(callback: ModalButton['callback']) {
  try {
    await callback?.();
  } catch (error) {
    Logger.recordError(error);
  }
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  body: { ...noFocusRing, maxWidth: 284, padding: 20, borderRadius: 8 },
  titled: { gap: 8 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 8,
    // Aligns the labels, not their touch areas, with the text above.
    marginRight: -12,
    marginBottom: -8,
  },
});
