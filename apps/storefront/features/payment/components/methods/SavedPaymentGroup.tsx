import { useOnMount } from '@platform/useOnMount';
import { Input } from '@storefront/design/controls/Input';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { RECOMMENDED_PAYMENT_METHOD } from '../../copies';
import { usePaymentDispatch } from '../../data/PaymentContext';
import type { SavedMethod as SavedMethodRecord } from '../../data/paymentMethods';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { useSelectedPaymentMethod } from '../../data/useSelectedPaymentMethod';
import { PAYMENT_EVENTS } from '../../events';
import { CARD_LOGO_MAP } from '../../logic/paymentLogos';
import { getUpiCollectLogoFromHandler } from '../../logic/upiApps';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';
import { ItemDivider } from '../ItemDivider';
import { MethodCard } from './MethodCard';

const LOW_SUCCESS = 'This is facing low success rates currently.\nPlease use another method.';

/** The payment methods that the shopper has saved. */
export function SavedPaymentGroup({ methods }: { methods: readonly SavedMethodRecord[] }) {
  const label = usePaymentOrder()?.id;
  useOnMount(() => Analytics.impressionEvent({ category: PAYMENT_EVENTS.SAVED_METHODS, label }));

  return (
    <MethodCard title={RECOMMENDED_PAYMENT_METHOD}>
      {methods.map((method, index) => (
        <View key={method.cardId ?? method.vpa ?? index} style={styles.item}>
          {index > 0 && <ItemDivider />}
          <SavedMethod method={method} index={index} />
        </View>
      ))}
    </MethodCard>
  );
}

type Props = { method: SavedMethodRecord; index: number };

function SavedMethod({ method, index }: Props) {
  const { paymentMethodType, vpa = '', name = '', cardScheme = '', cardId } = method;
  switch (paymentMethodType) {
    case 'UPI':
      return (
        <SavedRow
          type="UPI"
          title={vpa}
          logo={getUpiCollectLogoFromHandler(vpa.split('@')[1] ?? '')}
          {...{ method, index }}
        />
      );
    case 'CARD':
      return (
        <SavedRow
          type="CARD"
          title={`· · · ·   ${name.slice(-4)}`}
          logo={CARD_LOGO_MAP.get(cardScheme)}
          cardId={cardId}
          {...{ method, index }}
        />
      );
    default:
      return null;
  }
}

type RowProps = Props & { type: 'UPI' | 'CARD'; title: string; logo?: string; cardId?: string };

function SavedRow({ type, title, logo, cardId, method, index }: RowProps) {
  const { disabled, message = LOW_SUCCESS } = method;
  const { value } = useTheme();
  const dispatch = usePaymentDispatch();
  const [cvv, setCvv] = useState('');
  const pick = { category: 'SAVED', type, value: title, cardId } as const;
  const isSelected = useSelectedPaymentMethod(pick);

  const event = {
    category: type === 'UPI' ? PAYMENT_EVENTS.SAVED_UPI : PAYMENT_EVENTS.SAVED_CARD,
    label: usePaymentOrder()?.id,
    context: { ...usePaymentEventContext(), paymentMethod: type.toLowerCase() },
    value: index,
  };
  useOnMount(() => Analytics.impressionEvent(event));

  /** Includes the code typed before another method was selected. */
  const select = (typed: string) =>
    dispatch({
      type: 'UPDATE_SELECTED_PAYMENT_METHOD',
      payload: {
        ...pick,
        ...(cardId && { cardDetails: { oldCard: { type: 'SAVED', cvv: typed, cardId } } }),
      },
    });
  const press = () => {
    Analytics.clickEvent(event);
    select(cvv);
  };
  const changeCvv = (typed: string) => {
    setCvv(typed);
    select(typed);
  };

  return (
    <View style={styles.saved}>
      <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={press} style={styles.row}>
        <View
          style={[
            styles.logo,
            { borderColor: value['color-basic-15'] },
            !logo && { backgroundColor: value['color-background-secondary'] },
          ]}
        >
          {logo ? (
            <CdnImage id={logo} width={36} height={36} resizeMode="contain" />
          ) : (
            <Text category="b3">{type.toLowerCase()}</Text>
          )}
        </View>
        <Text weight="medium" color={disabled ? 'low' : 'high'} style={styles.title}>
          {title}
        </Text>
        <RadioButton checked={isSelected} disabled={disabled} onChange={press} aria-label={title} />
      </Pressable>
      {isSelected && type === 'CARD' && (
        <Input
          label="CVV"
          value={cvv}
          onChangeText={changeCvv}
          size="small"
          secureTextEntry
          keyboardType="numeric"
          autoComplete="off"
          style={styles.cvv}
        />
      )}
      {disabled && message !== '' && (
        <Text category="b3" color="critical">
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: SpacingValue['space-medium'] },
  saved: { gap: SpacingValue['space-x-small'], paddingVertical: SpacingValue['space-medium'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  logo: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
  },
  title: { flex: 1 },
  cvv: { width: 80, marginLeft: 36 + SpacingValue['space-small'] },
});
