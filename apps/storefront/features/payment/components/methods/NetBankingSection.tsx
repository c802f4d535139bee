import { RadioButton } from '@storefront/design/controls/RadioButton';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { NETBANKING_UNAVAILABLE, SELECT_A_BANK } from '../../copies';
import { usePaymentDispatch } from '../../data/PaymentContext';
import type { Bank } from '../../data/paymentMethods';
import { useNetBankingBanks, useOtherBankSelectedName } from '../../data/useNetBankingBanks';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { useSelectedPaymentMethod } from '../../data/useSelectedPaymentMethod';
import { PAYMENT_EVENTS, PAYNOW_METHOD_ANALYTICS } from '../../events';
import { BANK_LOGO_MAP } from '../../logic/paymentLogos';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';
import { BottomSheetWrapper } from '../BottomSheetWrapper';
import { ItemDivider } from '../ItemDivider';

const SHEET_HEIGHT = isPlatform('android') ? 400 : 450;

/** A few well-known banks, with all others in a sheet. */
export function NetBankingSection() {
  const { value } = useTheme();
  const { popularBanks, allBanks } = useNetBankingBanks();
  const otherBank = useOtherBankSelectedName();
  const label = usePaymentOrder()?.id;
  const context = usePaymentEventContext();
  const dispatch = usePaymentDispatch();
  const [isOpen, setIsOpen] = useState(false);

  const choose = (bank: Bank, category: 'popular-banks' | 'all-banks') => {
    const selectedBank = bank.bankName || bank.name;
    Analytics.clickEvent({ category, label, context: selectedBank });
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_PAYMENT_INFO, {
      content_name: META_PIXEL_CONTENT_NAME.BANK,
    });
    Analytics.clickEvent({
      category: PAYNOW_METHOD_ANALYTICS.SELECT_BANK,
      context: { ...context, selectedBank },
    });
    setIsOpen(false);
    dispatch({
      type: 'UPDATE_SELECTED_PAYMENT_METHOD',
      payload: { category: 'NEW', type: 'NETBANKING', value: bank.bankCode, extraData: selectedBank },
    });
  };

  return (
    <View>
      {popularBanks.map(bank => (
        <BankItem
          key={bank.bankCode}
          bank={bank}
          showRadioInput
          onPress={() => choose(bank, PAYMENT_EVENTS.POPULAR_BANK)}
        />
      ))}
      <ItemDivider />
      <Pressable
        role="button"
        aria-haspopup="dialog"
        onPress={() => setIsOpen(true)}
        style={[styles.others, { borderColor: value['color-basic-30'] }]}
      >
        <Text color={otherBank.includes('Other') ? 'color-basic-45' : 'color-basic-75'} style={styles.name}>
          {otherBank}
        </Text>
        <SvgIcon icon="ChevronDown" color="color-basic-60" />
      </Pressable>
      <BottomSheetWrapper open={isOpen} onClose={() => setIsOpen(false)} contentHeight={SHEET_HEIGHT}>
        <View style={styles.header}>
          <Text weight="bold" role="heading">
            {SELECT_A_BANK}
          </Text>
          <Pressable
            role="button"
            aria-label="Close"
            hitSlop={12}
            onPress={() => setIsOpen(false)}
            style={[styles.close, { backgroundColor: value['color-basic-5'] }]}
          >
            <SvgIcon icon="Close" width={10} height={10} />
          </Pressable>
        </View>
        <ScrollView>
          {allBanks.map(bank => (
            <BankItem
              key={bank.bankCode}
              bank={bank}
              onPress={() => choose(bank, PAYMENT_EVENTS.OTHER_BANK)}
            />
          ))}
        </ScrollView>
      </BottomSheetWrapper>
    </View>
  );
}

type ItemProps = { bank: Bank; showRadioInput?: boolean; onPress: () => void };

function BankItem({ bank, showRadioInput = false, onPress }: ItemProps) {
  const { value } = useTheme();
  const { bankCode, bankName, name, disabled, message = NETBANKING_UNAVAILABLE } = bank;
  const isSelected = useSelectedPaymentMethod({ category: 'NEW', type: 'NETBANKING', value: bankCode });
  const title = bankName || name;
  const logo = showRadioInput && BANK_LOGO_MAP.get(bankCode);
  return (
    <View>
      <ItemDivider />
      <Pressable
        accessible={!showRadioInput}
        tabIndex={showRadioInput ? -1 : 0}
        role={showRadioInput ? undefined : 'button'}
        disabled={disabled}
        onPress={onPress}
        style={styles.row}
      >
        {logo && (
          <View style={[styles.logo, { borderColor: value['color-basic-15'] }]}>
            <CdnImage id={logo} width={30} height={30} />
          </View>
        )}
        <Text color={disabled ? 'low' : 'high'} style={styles.name}>
          {title}
        </Text>
        {showRadioInput ? (
          <RadioButton checked={isSelected} disabled={disabled} onChange={onPress} aria-label={title} />
        ) : (
          <SvgIcon icon="ChevronRight" width={20} height={20} color="color-basic-30" />
        )}
      </Pressable>
      {disabled && message !== '' && (
        <Text category="b3" color="critical" style={styles.warning}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: SpacingValue['space-medium'],
    padding: SpacingValue['space-small'],
    borderWidth: 1,
    borderRadius: 12,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: SpacingValue['space-medium'],
  },
  close: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-small'],
    minHeight: 56,
    paddingVertical: SpacingValue['space-x-small'],
  },
  logo: { borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  name: { flex: 1 },
  warning: { paddingBottom: SpacingValue['space-x-small'] },
});
