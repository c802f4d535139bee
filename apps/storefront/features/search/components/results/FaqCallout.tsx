import { LinearGradient } from '@platform/LinearGradient';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_SITE } from '@storefront/shell/constants/shareTexts';
import { useShareCheckForInApp } from '@storefront/ui-kit/feedback/useShareCheckForInApp';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SEARCH_COPIES } from '../../copies';
import { SEARCH_EVENTS } from '../../events';
import { type FaqParams, sendFaqImpressionEvent } from '../../logic/searchEvents';

const REFERRAL = [
  'Shopping has never been so easy, thanks to Doriv - all my favourite brands are in one place. I would love you to be there as well!',
  '👉🏾 Get the Doriv seller app here:',
  `${DORIV_SITE}/`,
].join('\n');

/** Lets the shopper suggest Doriv to a store that wasn't found. */
export function FaqCallout({ analyticsParams }: { analyticsParams: FaqParams }) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const share = useShareCheckForInApp();

  useOnMount(() => sendFaqImpressionEvent(analyticsParams));

  const refer = () => {
    Analytics.clickEvent({ category: SEARCH_EVENTS.REFER });
    share({ message: REFERRAL });
  };
  return (
    <LinearGradient
      colors={['#F1F1F3', '#F5F5F6', value['color-basic-0']]}
      locations={[0, 0.1, 0.3]}
      style={[styles.panel, { marginBottom: bottom }]}
    >
      <Text category="b2" weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {SEARCH_COPIES.DID_NOT_FIND(analyticsParams.type)}
      </Text>
      <Button
        testID="faq-button"
        accessibilityRole="button"
        size="small"
        disableElevation
        onPress={refer}
        accessoryRight={<SvgIcon icon="ArrowRightFilled" width={16} height={16} color="color-basic-0" />}
        style={styles.button}
      >
        {SEARCH_COPIES.REFER}
      </Button>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
  text: { marginHorizontal: 16 },
  button: { height: 32, minHeight: 32, borderRadius: 8 },
});
