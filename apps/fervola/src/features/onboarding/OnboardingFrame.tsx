import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { unMountOnBoardingActivity } from '@fervola/shell/host/hostBridge';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { children: ReactNode };

export const GROUND = '#02060C';

/** The onboarding's dark background with the back button, shown while the page loads, too. */
export function OnboardingFrame({ children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page} testID="onboardMainView">
      <FvStatusBar barStyle={STATUS_BAR_STYLE.LIGHT_CONTENT} />
      {children}
      <IconButton
        type={IconType.arrowBack}
        size={20}
        fillColor="text_Button_Primary"
        accessibilityLabel="Back"
        handlePress={unMountOnBoardingActivity}
        customStyle={[styles.back, { top: top + 16 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GROUND },
  back: { position: 'absolute', left: 16 },
});
