import { useQuery } from '@apollo/client/react';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { OnboardingInfoDocument } from '@fervola/graphql/generated/onboardingInfo';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { unMountOnBoardingActivity } from '@fervola/shell/host/hostBridge';
import { resetNavigationToHome } from '@fervola/shell/navigation';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OnboardingWidget } from './components/OnboardingWidget';
import { OnboardingShimmer } from './OnboardingShimmer';

/** A video and a button that lead a new diner into the app. */
export function OnboardingPage() {
  const { data, error, loading, refetch } = useQuery(OnboardingInfoDocument, {
    notifyOnNetworkStatusChange: true,
  });
  const { top } = useSafeAreaInsets();
  usePageLoadLogging(LOG_SCREEN_NAME.ONBOARDING, data, error);

  useEffect(() => {
    if (error) resetNavigationToHome();
  }, [error]);

  if (loading) return <OnboardingShimmer />;
  if (error) return null;

  const widgets = data?.onboardingInfo?.data ?? [];
  return (
    <View style={styles.page} testID="onboardMainView">
      <FvStatusBar barStyle={STATUS_BAR_STYLE.LIGHT_CONTENT} />
      {widgets.map((widget, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the widgets have no name but their place.
        <OnboardingWidget key={index} widget={widget} />
      ))}
      {widgets.length !== 2 && (
        <ErrorComponent
          testID="errorComponent"
          containerStyle={StyleSheet.absoluteFill}
          hasBackButton
          handleBackClick={unMountOnBoardingActivity}
          handleClick={refetch}
        />
      )}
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
  page: { flex: 1 },
  back: { position: 'absolute', left: 16 },
});
