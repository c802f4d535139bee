import { IconType } from '@fervola/design/Icon';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import type { BottomSheetHandle, BottomSheetOptions } from '@fervola/shell/bottomSheet';
import { WINDOW_HEIGHT } from '@fervola/shell/constants';
import { navigationRef } from '@fervola/shell/navigationRef';
import { isAndroid } from '@fervola/shell/platformFlags';
import { useCovers } from '@platform/covers';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { openKeyboard } from '@platform/openKeyboard';
import { passBackOn } from '@platform/passBackOn';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  // biome-ignore lint/style/noRestrictedImports: it stands outside all screens, and goes by itself.
  Modal,
  PanResponder,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './IconButton';

type Options = BottomSheetOptions &
  Required<
    Pick<
      BottomSheetOptions,
      'animationType' | 'initialHeight' | 'duration' | 'minDistanceToClose' | 'borderRadius'
    >
  >;

const DEFAULTS: Options = {
  testId: '',
  animationType: 'none',
  initialHeight: scaleSize(0.5 * WINDOW_HEIGHT),
  duration: 400,
  closeOnSwipeDown: true,
  closeOnPressMask: true,
  draggable: false,
  minDistanceToClose: 0.1,
  borderRadius: 25,
  keyboardAvoidingViewEnabled: false,
  isCrossVisible: true,
  onlyChildren: false,
  isSafeAreaRequired: true,
};
const LEAST_DRAG = 6;
const screenInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/**
 * The app's one sheet, over every screen; `BottomSheetUtils` fills it. It belongs to the screen that it was
 * opened over, and closes with it.
 */
export function BottomSheet({ ref, children }: { ref?: Ref<BottomSheetHandle>; children?: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  // While it slides away, it takes the second of two quick presses itself.
  useCovers(isVisible, false);
  const [content, setContent] = useState<ReactNode>(children);
  const [shown, setShown] = useState<Options>(DEFAULTS);
  // Refs, as callbacks run between two drawings and need the latest values.
  const options = useRef<Options>(DEFAULTS);
  const height = useRef(DEFAULTS.initialHeight);
  const [offset] = useState(() => new Animated.Value(DEFAULTS.initialHeight));
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { top } = useSafeAreaInsets();
  const isUp = useRef(false);
  const openedAt = useRef(0);
  const owner = useRef<string>(undefined);
  useEffect(() => () => clearTimeout(hiding.current), []);

  function use(next: Options) {
    options.current = next;
    setShown(next);
  }

  const slide = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: options.current.duration, useNativeDriver: NATIVE_DRIVER });

  function open(next: ReactNode, given: BottomSheetOptions = {}) {
    // The former sheet may still be up, or sliding down: its timer must not hide the new one.
    finish();
    clearTimeout(hiding.current);
    hiding.current = undefined;
    isUp.current = true;
    openedAt.current = performance.now();
    owner.current = screenInFront();
    use({ ...DEFAULTS, ...given });
    options.current.onOpenStart?.();
    setContent(next);
    setIsVisible(true);
    slide(0).start(({ finished }) => finished && options.current.onOpenEnd?.());
  }

  function close() {
    isUp.current = false;
    options.current.onCloseStart?.();
    logNRCustomFervolaEvent('ModalAnimationCompleteInitiated');
    Keyboard.dismiss();
    slide(height.current).start(() => logNRCustomFervolaEvent('ModalAnimationCompleted'));
    clearTimeout(hiding.current);
    hiding.current = setTimeout(hide, options.current.duration);
  }

  function finish() {
    const { onCloseEnds } = options.current;
    use(DEFAULTS);
    setContent(null);
    onCloseEnds?.();
  }

  function hide() {
    clearTimeout(hiding.current);
    hiding.current = undefined;
    // Not after the modal has gone: options that change then would keep a browser's modal from ending its
    // fade. It would stay, unseen, and take every press of the back key.
    finish();
    logNRCustomFervolaEvent('SafeGuardToCloseModal');
    setIsVisible(false);
  }

  const leave = useEffectEvent(() => {
    if (!isVisible || owner.current === screenInFront()) return;
    if (isUp.current) close();
    hide();
  });
  useEffect(() => navigationRef.addListener('state', () => leave()), []);

  function pressBack() {
    if (isUp.current) {
      (options.current.onBackButtonPress ?? close)();
      return;
    }
    // While the sheet slides down, the back key is meant for the screen.
    if (hiding.current !== undefined) hide();
    passBackOn();
  }

  useImperativeHandle(ref, () => ({ open, close, setChildren: setContent, isOpen: () => isVisible }));

  const latest = useRef(close);
  latest.current = close;
  const [drag] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => !!options.current.closeOnSwipeDown,
      onMoveShouldSetPanResponder: (_, { dy }) => !!options.current.closeOnSwipeDown && dy > LEAST_DRAG,
      onPanResponderMove: (_, { dy }) => dy > 0 && offset.setValue(dy),
      onPanResponderRelease(_, { dy }) {
        if (dy > height.current * options.current.minDistanceToClose) latest.current();
        else Animated.spring(offset, { toValue: 0, useNativeDriver: NATIVE_DRIVER }).start();
      },
      onPanResponderTerminate: () =>
        Animated.spring(offset, { toValue: 0, useNativeDriver: NATIVE_DRIVER }).start(),
    }),
  );

  function pressMask() {
    logNRCustomFervolaEvent('ModalOverlayPressed');
    // The second of two quick presses on what opened or closed the sheet lands here, too.
    const { closeOnPressMask, duration, onCloseFromMask } = options.current;
    const isInPlace = isUp.current && performance.now() - openedAt.current >= duration;
    if (!closeOnPressMask || !isInPlace) return;
    close();
    onCloseFromMask?.();
  }

  function pressCross() {
    const { screenName, onCrossPress } = options.current;
    if (screenName) logClickEvent(EVENTS.BACK_CLICK, { screen: screenName });
    onCrossPress?.();
    close();
  }

  const { customStyles = {}, onlyChildren, TitleComponent, isCrossVisible, testId } = shown;
  const Container = shown.isSafeAreaRequired ? SafeAreaView : View;
  return (
    <Modal
      testID="overlayPress"
      transparent
      statusBarTranslucent
      visible={isVisible}
      animationType={shown.animationType}
      supportedOrientations={['portrait']}
      onShow={openKeyboard}
      onRequestClose={pressBack}
    >
      <KeyboardAvoidingView
        behavior="padding"
        // Since Android 15 a window no longer shrinks for the keyboard by itself.
        enabled={isVisible && (isAndroid || shown.keyboardAvoidingViewEnabled)}
        style={[styles.backdrop, customStyles.wrapper]}
      >
        <Pressable
          testID="bottomSheet"
          accessible={false}
          tabIndex={-1}
          onPress={pressMask}
          style={[styles.mask, { minHeight: top }]}
        />
        <View
          style={styles.shrinking}
          onLayout={({ nativeEvent }) => {
            height.current = nativeEvent.layout.height;
          }}
        >
          <Animated.View
            style={[styles.shrinking, { transform: [{ translateY: offset }] }]}
            {...(shown.draggable ? drag.panHandlers : undefined)}
          >
            <Container
              testID="bottomSheetContainer"
              edges={['bottom']}
              style={[
                styles.sheet,
                { borderTopLeftRadius: shown.borderRadius, borderTopRightRadius: shown.borderRadius },
                customStyles.container,
              ]}
            >
              {onlyChildren ? (
                (content ?? <View />)
              ) : (
                <View style={[styles.content, customStyles.childContainer]}>
                  <View style={[styles.header, customStyles.childHeaderContainer]}>
                    {TitleComponent ?? <View />}
                    {isCrossVisible && (
                      <IconButton
                        type={IconType.clearLight}
                        size={20}
                        accessibilityLabel="Close"
                        testID={testId ? `${testId}-bottom-sheet-cancel` : 'bottom-sheet-cancel'}
                        handlePress={pressCross}
                        customStyle={[styles.cross, customStyles.crossButtonContainer]}
                      />
                    )}
                  </View>
                  {content}
                </View>
              )}
            </Container>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: COLORS.custom.overlay },
  mask: { flex: 1 },
  /** Scrolling content of the sheet gives way to the keyboard. */
  shrinking: { flexShrink: 1 },
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxHeight: scaleSize(0.934 * WINDOW_HEIGHT),
    overflow: 'hidden',
    backgroundColor: COLORS.light.background_Primary,
  },
  content: { flexShrink: 1, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cross: { width: scaleSize(24), height: scaleSize(24), borderRadius: scaleSize(14), alignSelf: 'center' },
});
