import { LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { getBrenzoTextColor } from '@fervola/design/utilities/getTextColor';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { COMBINED_INVENTORY_MIGRATION_XP, DealCategory, WINDOW_WIDTH } from '@fervola/shell/constants';
import { launchDeeplinkForCombinedInventoryMigration } from '@fervola/shell/deals/hostLinks';
import { parseUrl } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import type { ButtonVariant } from '@foundation/buttons/buttonColors';
import { FullWidthButton } from '@foundation/buttons/FullWidthButton';
import { LottieView } from '@platform/LottieView';
import { useIsInFront } from '@platform/useIsInFront';
import { useOnMount } from '@platform/useOnMount';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageCta } from '../logic/restaurantPage';

type Props = {
  ctas: readonly (PageCta | null)[];
  /** Pays the bill. */
  onPress: (index: number) => void;
  restaurantId?: string;
};

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const TABLE_BOOKING = 'Book a table';
const GAP = 16;

const VARIANTS: Record<string, ButtonVariant> = {
  primary: 'primary',
  'tertiary-low': 'tertiary',
  secondary: 'secondary',
  positive: 'positive',
};
const FILLS: Record<string, string> = {
  primary: COLORS.custom.orange,
  'tertiary-low': COLORS.custom.background_Tertiary,
};

const subPageOf = (link?: string | null) => parseUrl(link ?? '').queryParams.subPage;

/** What a diner can do here: book a table, buy a deal, pay. */
export function RestaurantCtaList({ ctas: given, onPress, restaurantId }: Props) {
  const ctas = given.filter(cta => cta !== null);
  const isInFront = useIsInFront();
  const { bottom } = useSafeAreaInsets();
  const buttonWidth = (WINDOW_WIDTH - GAP * (ctas.length + 1)) / ctas.length;

  const contextOf = ({ link, metaInfo }: PageCta) =>
    convertJsonToString({
      restaurantId: restaurantId ?? '',
      dealCategory: DealCategory.Reservation,
      subPage: subPageOf(link),
      tag: metaInfo?.lottieType ?? undefined,
    });

  useOnMount(() => {
    for (const [index, cta] of ctas.entries()) {
      if (cta.text !== TABLE_BOOKING) continue;
      logImpression(EVENTS.BOOK_A_TABLE_VIEW, {
        screen: RESTAURANT_DETAIL,
        position: index,
        context: contextOf(cta),
      });
    }
  });

  function handleCtaPress(cta: PageCta, index: number) {
    const { link, text, metaInfo } = cta;
    if (!link) {
      onPress(index);
      return;
    }
    logClickEvent(EVENTS.BOOK_A_TABLE_CLICK, {
      screen: RESTAURANT_DETAIL,
      position: index,
      context: contextOf(cta),
    });
    if (AppGlobals.isCombinedInventoryXpEnabled === COMBINED_INVENTORY_MIGRATION_XP.DEFAULT) {
      handleNavigation(link, undefined, undefined, false, { source: text });
    } else {
      const source = metaInfo?.lottieType || text || subPageOf(link);
      launchDeeplinkForCombinedInventoryMigration(link, source);
    }
  }

  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <LinearGradient pointerEvents="none" colors={GRADIENT_COLORS.white_gradient} style={styles.fade} />
      <View style={[styles.strip, { height: Math.max(106, BUTTON_END + GAP + bottom) }]}>
        {ctas.map((cta, index) => {
          const { text, subtext, type, metaInfo } = cta;
          const fill = FILLS[type ?? ''];
          const labelColor = getBrenzoTextColor(type);
          return (
            <Fragment key={`${text}${cta.link}`}>
              <FullWidthButton
                variant={type ? (VARIANTS[type] ?? 'tertiary') : 'primary'}
                onPress={() => handleCtaPress(cta, index)}
                subLabel={subtext}
                style={[styles.button, { width: buttonWidth }, !!fill && { backgroundColor: fill }]}
              >
                {labelColor ? (
                  <Text variant="button_Text_BT2" color={labelColor}>
                    {text}
                  </Text>
                ) : (
                  text
                )}
              </FullWidthButton>
              {!!metaInfo?.lottieUrl && (
                <View
                  pointerEvents="none"
                  style={[styles.animation, { left: (buttonWidth - ANIMATION.width) / 2 + GAP }]}
                >
                  <LottieView
                    source={{ uri: metaInfo.lottieUrl }}
                    autoPlay={isInFront}
                    loop
                    style={ANIMATION}
                  />
                </View>
              )}
            </Fragment>
          );
        })}
      </View>
    </View>
  );
}

const ANIMATION = { width: 110, height: 35 };
const BUTTON_END = 68;

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  fade: { height: 50 },
  strip: {
    width: WINDOW_WIDTH,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    paddingTop: 10,
    paddingHorizontal: GAP,
    backgroundColor: COLORS.custom.white,
  },
  button: { height: 58, borderRadius: 12 },
  animation: { position: 'absolute', top: 0 },
});
