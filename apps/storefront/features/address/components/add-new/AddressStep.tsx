import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import type { ScreenOptions } from '@storefront/navigation/useScreenOptions';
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

function HeaderLeft({ title }: { title: string }) {
  const leave = useLeaveScreen();
  return (
    <View style={styles.heading}>
      <Pressable accessibilityRole="button" accessibilityLabel="Back" hitSlop={12} onPress={leave}>
        <SvgIcon icon="ArrowLeft" width={20} height={20} />
      </Pressable>
      <Text weight="bold" accessibilityRole="header">
        {title}
      </Text>
    </View>
  );
}

type ProgressProps = { progressNumber: number; totalProgressNumber: number };

const HeaderRight = ({ progressNumber, totalProgressNumber }: ProgressProps) => (
  <Text category="b2" style={styles.progress}>
    <Text category="b2" weight="bold">
      {progressNumber}
    </Text>
    /{totalProgressNumber}
  </Text>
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
  progress: { paddingRight: 16 },
  window: { width: 600, maxWidth: 600, padding: 0, overflow: 'hidden' },
  windowHeading: { paddingVertical: 16 },
});
