import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { useOnboardingInfoQuery } from '@fervola/graphql/generated/onboardingInfo';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { unMountOnBoardingActivity } from '@fervola/shell/host/hostBridge';
import { resetNavigationToHome } from '@fervola/shell/navigation';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { OnboardingWidget } from './components/OnboardingWidget';
import { OnboardingFrame } from './OnboardingFrame';
import { OnboardingShimmer } from './OnboardingShimmer';

/** A video and a button that lead a new diner into the app. */
export function OnboardingPage() {
  const { data, error, loading, refetch } = useOnboardingInfoQuery({
    notifyOnNetworkStatusChange: true,
  });
  usePageLoadLogging(LOG_SCREEN_NAME.ONBOARDING, data, error);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (error && isInFront) resetNavigationToHome();
  }, [error, isInFront]);

  if (error) return null;
  if (loading) {
    return (
      <OnboardingFrame>
        <OnboardingShimmer />
      </OnboardingFrame>
    );
  }

  const widgets = data?.onboardingInfo?.data ?? [];
  return (
    <OnboardingFrame>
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
    </OnboardingFrame>
  );
}
