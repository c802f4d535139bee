import { useReactiveVar } from '@apollo/client/react';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { BRENZO_USER_TYPE } from '@fervola/shell/enumerations';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Picture } from '@platform/Picture';
import { memo } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import type { BillCart } from '../data/Cart';
import { SavingsChip } from './SavingsChip';
import { YelvoPlanRow } from './YelvoPlanRow';

type CartData = NonNullable<BillCart['data']>;
type Props = Pick<
  CartData,
  'subscription' | 'savingsText' | 'userStatus' | 'removePlanComm' | 'isDealOrder' | 'dealProperties'
> & {
  isAdded?: boolean | null;
  showPlanCard?: boolean | null;
  togglePlan: (planId: string) => void;
};

/** What the membership saves on this bill, with the plan to add. */
export const YelvoBenefitCard = memo(function YelvoBenefitCard({
  subscription,
  savingsText,
  isAdded,
  userStatus,
  removePlanComm,
  isDealOrder,
  dealProperties,
  showPlanCard,
  togglePlan,
}: Props) {
  const arrow = useReactiveVar(proxyConfigVariable)?.assets?.yelvoBenefitArrowNew?.url;
  const { title, subtitle, offerAvailText } = savingsText ?? {};
  if (!title) return null;

  const isMember = userStatus === BRENZO_USER_TYPE.YELVO_USER;
  const isLapsed = userStatus === BRENZO_USER_TYPE.WAS_YELVO_USER && !isAdded;
  const isOffer = !isAdded && !isMember && !isDealOrder;
  const gradient = dealProperties?.dealCardGradient?.filter(colour => colour !== null);
  // The logo's width follows from its own proportions and the height.
  const { width, height, ...logoStyle } = (subscription?.imageStyle ?? {}) as ImageStyle;

  return (
    <View style={styles.card}>
      <LinearGradient
        colors={gradient?.length ? gradient : PLAIN}
        gradientType={GradientVariant.horizontal}
        style={styles.upper}
      >
        {!!arrow && (isMember || !isDealOrder) && (
          <Picture source={{ uri: formatCloudinaryUrl(arrow, 92) }} style={styles.arrow} />
        )}
        {isLapsed && !isDealOrder && (
          <LinearGradient colors={GRADIENT_COLORS.primary} angle={279.24} style={styles.expired}>
            <Text testID="EXPIRED" variant="body_B3_Med" color="text_Button_Primary">
              {STRING_LABELS.MEMBERSHIP_EXPIRED}
            </Text>
          </LinearGradient>
        )}
        <View style={styles.header}>
          <ImageAutoScale
            source={{ uri: formatCloudinaryUrl(subscription?.savingBenefitsImage) }}
            height={Number(height) || 16}
            style={logoStyle}
          />
          {!!subscription?.headerTitle && (
            <Text variant="body_B2_Bold" numberOfLines={1} allowParser>
              {subscription.headerTitle}
            </Text>
          )}
        </View>
        {isOffer && (
          <Text testID="LINE1" variant="header_H4" allowParser parserDictionary={TITLE_TAGS}>
            {title}
          </Text>
        )}
        {!!subtitle &&
          (isOffer ? (
            <Text testID="LINE2" variant="body_B2_Reg" allowParser style={styles.faint}>
              {subtitle}
            </Text>
          ) : (
            <SavingsChip discountText={subtitle} containerStyle={styles.chip} />
          ))}
        {!!offerAvailText && <SavingsChip discountText={offerAvailText} containerStyle={styles.chip} />}
      </LinearGradient>
      {showPlanCard && (
        <YelvoPlanRow
          planTitle={title}
          planSubTitle={subtitle}
          userStatus={userStatus}
          isAdded={!!isAdded}
          subscriptionInfo={subscription}
          removePlanComm={removePlanComm}
          togglePlan={togglePlan}
        />
      )}
    </View>
  );
});

const { background_Primary, border_Secondary } = COLORS.light;
const PLAIN = [background_Primary, background_Primary];
const TITLE_TAGS = { em: { tag: Text, props: { variant: 'header_H4', color: 'primary' } } };

const styles = StyleSheet.create({
  card: {
    marginTop: 32,
    marginHorizontal: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  upper: { padding: 16 },
  arrow: { position: 'absolute', right: 0, bottom: 0, width: 92, height: 80 },
  expired: {
    alignSelf: 'flex-start',
    marginTop: -16,
    marginBottom: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  faint: { opacity: 0.6 },
  chip: { marginTop: 8 },
});
