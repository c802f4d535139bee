import { createRef, type ReactElement, type ReactNode } from 'react';
import type { ModalProps, StyleProp, ViewStyle } from 'react-native';

/** Of one opening; what it leaves out is as `BottomSheet` has it by default. */
export type BottomSheetOptions = {
  /** The close button's click is logged under this screen, or not at all. */
  screenName?: string;
  /** Begins the close button's test id. */
  testId?: string;
  animationType?: ModalProps['animationType'];
  initialHeight?: number;
  /** Milliseconds of the slide in, and of the slide out. */
  duration?: number;
  closeOnSwipeDown?: boolean;
  closeOnPressMask?: boolean;
  draggable?: boolean;
  /** The part of its height that the sheet must be dragged down to close. */
  minDistanceToClose?: number;
  borderRadius?: number;
  keyboardAvoidingViewEnabled?: boolean;
  isCrossVisible?: boolean;
  TitleComponent?: ReactElement;
  /** The content alone, without padding, title row and close button. */
  onlyChildren?: boolean;
  isSafeAreaRequired?: boolean;
  customStyles?: Partial<
    Record<
      'wrapper' | 'container' | 'childContainer' | 'childHeaderContainer' | 'crossButtonContainer',
      StyleProp<ViewStyle>
    >
  >;
  onOpenStart?: () => void;
  onOpenEnd?: () => void;
  onCloseStart?: () => void;
  onCloseEnds?: () => void;
  onCloseFromMask?: () => void;
  onCrossPress?: () => void;
  /** Takes the place of closing on the phone's back key. */
  onBackButtonPress?: () => void;
};

export type BottomSheetHandle = {
  open: (content: ReactNode, options?: BottomSheetOptions) => void;
  close: () => void;
  setChildren: (content: ReactNode) => void;
  isOpen: () => boolean;
};

/** The one bottom sheet of the app, once it is mounted. */
export const bottomSheetRef = createRef<BottomSheetHandle>();

export const BottomSheetUtils = {
  openModal: (content: ReactNode, options?: BottomSheetOptions) =>
    bottomSheetRef.current?.open(content, options),
  setModalChild: (content: ReactNode) => bottomSheetRef.current?.setChildren(content),
  closeModal: () => bottomSheetRef.current?.close(),
  isModalOpen: () => bottomSheetRef.current?.isOpen() ?? false,
};
