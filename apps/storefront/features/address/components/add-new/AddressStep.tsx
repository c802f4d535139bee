import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Modal } from '@storefront/design/overlays/Modal';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import type { ScreenOptions } from '@storefront/navigation/useScreenOptions';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ADD_ADDRESS_COPIES } from '../../copies';

const STEPS = 3;

/** The header of a step on phones. */
export const stepHeader = (title: string, progressNumber: number): ScreenOptions => ({
  headerTitle: '',
  headerLeft: () => <HeaderLeft title={title} />,
  headerRight: () => <HeaderRight progressNumber={progressNumber} totalProgressNumber={STEPS} />,
});

/** The width of the step's number. A stack's header would grow beyond it with its content. */
const PROGRESS = 60;

function HeaderLeft({ title }: { title: string }) {
  const leave = useLeaveScreen();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.heading, { maxWidth: width - PROGRESS }]}>
      <Pressable accessibilityRole="button" accessibilityLabel="Back" hitSlop={12} onPress={leave}>
        <SvgIcon icon="ArrowLeft" width={20} height={20} />
      </Pressable>
      <HeaderText weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </HeaderText>
    </View>
  );
}

type ProgressProps = { progressNumber: number; totalProgressNumber: number };

const HeaderRight = ({ progressNumber, totalProgressNumber }: ProgressProps) => (
  <HeaderText category="b2" style={styles.progress}>
    <HeaderText category="b2" weight="bold">
      {progressNumber}
    </HeaderText>
    /{totalProgressNumber}
  </HeaderText>
);

type Props = {
  /** Darkens the page behind the window, on large screens. */
  isDimmed?: boolean;
  children: ReactNode;
};

/** Fills a phone; on large screens a step stands in a window of its own. */
export function AddressStep({ isDimmed = false, children }: Props) {
  const leave = useLeaveScreen();
  const { value } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useScreenSize() === ScreenSize.Large;
  if (!isLarge) {
    return (
      <View
        style={[styles.fill, { paddingBottom: bottom, backgroundColor: value['color-background-primary'] }]}
      >
        {children}
      </View>
    );
  }
  return (
    <Modal
      showModal
      setShowModal={leave}
      modalStyles={{
        modalBodyStyle: [styles.window, { height: 0.66 * height }],
        backdropStyle: !isDimmed && { backgroundColor: 'transparent' },
      }}
      component={
        <>
          <View style={styles.windowHeading}>
            <HeaderLeft title={ADD_ADDRESS_COPIES.ADD} />
          </View>
          {children}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16 },
  title: { flexShrink: 1 },
  progress: { paddingRight: 16 },
  window: { width: 600, maxWidth: 600, padding: 0, overflow: 'hidden' },
  windowHeading: { paddingVertical: 16 },
});
