import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { DORIV_SHARE_TEXT } from '@storefront/shell/constants/shareTexts';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { useShareCheckForInApp } from '@storefront/ui-kit/feedback/useShareCheckForInApp';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { HOME_EVENTS } from '../../events';
import type { WidgetProps } from '../widgetRecord';

const COPIES = {
  // Non-breaking hyphens and a non-breaking space keep the address in one piece when the line wraps.
  TITLE: `Get your ${DORIV_SITE_DOMAIN.replaceAll('-', '\u2011')}\u00A0today `,
  SUBTITLE: '& take your business online',
};

/** Invites shoppers to sell, or to tell a seller about it. */
export const ReferralWidget = memo(function ReferralWidget({
  widgetDetails: { id, type, title, ctas },
}: Pick<WidgetProps, 'widgetDetails'>) {
  const { width } = useWindowDimensions();
  const openLink = useLinking();
  const share = useShareCheckForInApp();
  const [sell, tell] = ctas ?? [];

  const seen = () =>
    Analytics.impressionEvent({
      category: HOME_EVENTS.REFERRAL,
      context: { widgetId: id, widgetType: type, widgetName: title },
    });
  const startSelling = () => {
    Analytics.clickEvent({ category: HOME_EVENTS.REFERRAL_SELL });
    openLink(sell?.link ?? '');
  };
  const tellSomeone = () => {
    Analytics.clickEvent({ category: HOME_EVENTS.REFERRAL_BUTTON });
    share({ message: DORIV_SHARE_TEXT });
    Analytics.clickEvent({ category: HOME_EVENTS.REFERRAL_SHARE });
  };

  return (
    <InView onChange={isInView => isInView && seen()} style={styles.ground}>
      <Text category="h2" weight="bold" color="text_High_Emphasis" role="heading" style={styles.centred}>
        {COPIES.TITLE}
      </Text>
      <Text category="header_H5" color="text_High_Emphasis" style={styles.centred}>
        {COPIES.SUBTITLE}
      </Text>
      <CdnImage id="static-assets/activity-page/underline.png" width={150} height={4} style={styles.line} />
      <CdnImage
        id="static-assets/activity-page/Referral.png"
        width={width}
        height={400}
        resizeMode="contain"
        style={styles.picture}
      />
      {sell && (
        <Button color="rn_dls_primary" onPress={startSelling} style={styles.button}>
          {sell.text}
        </Button>
      )}
      {tell && (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={tellSomeone} style={styles.link}>
          <Text category="btn3" weight="bold" color="background_Button_Primary" style={styles.centred}>
            {tell.text}
          </Text>
        </Pressable>
      )}
    </InView>
  );
});

const styles = StyleSheet.create({
  ground: { marginTop: 24, paddingVertical: 32, backgroundColor: '#F6F7F7' },
  centred: { marginHorizontal: 16, textAlign: 'center' },
  line: { alignSelf: 'center', marginTop: 8, marginBottom: 16 },
  picture: { transform: [{ rotate: '-4.5deg' }] },
  button: { height: 56, marginTop: 16, marginHorizontal: 16 },
  link: { alignSelf: 'center', marginTop: 20, marginHorizontal: 16 },
});
