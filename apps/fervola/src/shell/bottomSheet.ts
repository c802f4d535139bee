import { createRef, type ReactElement, type ReactNode } from 'react';
import type { ModalProps, StyleProp, ViewStyle } from 'react-native';

/** Options of one opening; those left out take the defaults of `BottomSheet`. */
export type BottomSheetOptions = {
  /** The close button's click is logged under this screen, or not at all. */
  screenName?: string;
  /** The first part of the close button's test id. */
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
  /** Replaces closing when the phone's back key is pressed. */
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
