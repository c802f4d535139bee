import { Text } from '@fervola/design/text/Text';
import { STORAGE_CONSTANTS, updateStorageData } from '@fervola/graphql/deviceStorage';
import type { OnboardingInfoQuery } from '@fervola/graphql/generated/onboardingInfo';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Button } from '@foundation/buttons/Button';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OnboardingVideo } from './OnboardingVideo';

type Widgets = NonNullable<NonNullable<OnboardingInfoQuery['onboardingInfo']>['data']>;
type Props = { widget: Widgets[number] };

export function OnboardingWidget({ widget }: Props) {
  const { bottom } = useSafeAreaInsets();
  switch (widget?.__typename) {
    case WIDGET_TYPE.Media:
      return <OnboardingVideo id={widget.data?.id} />;
    case WIDGET_TYPE.ActionWidget:
      return (
        <Button
          testID="goToHomeButton"
          variant="primary"
          buttonSize="large"
          onPress={() => finishOnboarding(widget.data?.cta?.link)}
          style={[styles.button, { bottom: 32 + bottom }]}
        >
          <Text testID="titleTestID" variant="body_B1_Bold" color="background_Primary">
            {widget.data?.text}
          </Text>
        </Button>
      );
    default:
      return null;
  }
}

async function finishOnboarding(link?: string | null) {
  const isStored = await updateStorageData(STORAGE_CONSTANTS.IS_ONBOARDED_USER, 'yes').then(
    () => true,
    () => false,
  );
  handleNavigation(link);
  if (!isStored) return;
  logClickEvent(EVENTS.EXPLORE_BUTTON_CLICK, { screen: LOG_SCREEN_NAME.ONBOARDING });
}

const styles = StyleSheet.create({
  button: { position: 'absolute', alignSelf: 'center', width: DEFAULT_WIDTH },
});
