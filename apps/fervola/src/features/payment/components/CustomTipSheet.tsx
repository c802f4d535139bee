import { FieldSetAmountInput } from '@fervola/components/FieldSetAmountInput';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { ADD_TIP_HEADER_CLOUDINARY_URL, SCREEN_WIDTH } from '@fervola/shell/constants';
import { ImageBackground } from '@platform/ImageBackground';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  screenName?: string;
  initialValue: number;
  minAmount: number;
  maxAmount: number;
  onSubmit: (amount: number) => void;
  closeModal: () => void;
};

/** Takes a tip of any size. */
export function CustomTipSheet({ screenName, initialValue, closeModal, ...field }: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const typed = useRef(initialValue);

  function close() {
    if (screenName) {
      logClickEvent(EVENTS.CUSTOM_TIP_CLOSE, { screen: screenName, context: String(typed.current) });
    }
    closeModal();
  }

  return (
    <View testID="tipContainer">
      <ImageBackground
        source={{ uri: formatCloudinaryUrl(ADD_TIP_HEADER_CLOUDINARY_URL, SCREEN_WIDTH) }}
        resizeMode="cover"
        style={styles.header}
      >
        <Text testID="HALF_CARD_COUPON_TITLE" variant="header_H5" accessibilityRole="header">
          {texts.TIP_HEADER}
        </Text>
        <IconButton
          testID="tip-bottom-sheet-cancel"
          type={IconType.close}
          size={12}
          accessibilityLabel="Close"
          handlePress={close}
        />
      </ImageBackground>
      <View style={styles.field}>
        <FieldSetAmountInput
          {...field}
          screenName={screenName}
          initialValue={initialValue}
          label={texts.ENTER_TIP_AMOUNT}
          submitLabel={texts.CONFIRM}
          onChange={amount => {
            typed.current = amount;
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: scaleSize(62.5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  field: { padding: 20 },
});
