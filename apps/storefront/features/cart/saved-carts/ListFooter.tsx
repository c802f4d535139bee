import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { ConfirmDialog } from '@storefront/ui-kit/widgets/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COPIES } from './copies';
import { SAVED_CARTS_EVENTS } from './events';

type Props = {
  isFetching: boolean;
  showClearAllCartsCta: boolean;
  /** Resolves once all carts are cleared, or the attempt has failed. */
  onBulkDelete: () => Promise<void>;
};

export function ListFooter({ isFetching, showClearAllCartsCta, onBulkDelete }: Props) {
  return (
    <View>
      {showClearAllCartsCta && <ClearAllCarts onBulkDelete={onBulkDelete} />}
      {isFetching && <ActivityIndicator color="color-primary" />}
    </View>
  );
}

const report = (label: 'Yes' | 'No') =>
  Analytics.clickEvent({ category: SAVED_CARTS_EVENTS.CLEAR_ALL_CART_CONFIRMATION, label });

function ClearAllCarts({ onBulkDelete }: Pick<Props, 'onBulkDelete'>) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const [clearAll, isClearing] = useRun(async () => {
    report('Yes');
    await onBulkDelete();
    close();
  });
  return (
    <>
      <Text
        category="b3"
        color="color-basic-45"
        role="button"
        onPress={() => {
          Analytics.clickEvent({ category: SAVED_CARTS_EVENTS.CLEAR_ALL_CART_BTN });
          setIsAsking(true);
        }}
        style={styles.link}
      >
        {COPIES.CLEAR_CART_TEXT}
        <Text category="b3" weight="bold" style={styles.action}>
          {COPIES.CLEAR_CART_BTN_TEXT}
        </Text>
      </Text>
      <ConfirmDialog
        open={isAsking}
        onClose={close}
        onMount={() =>
          Analytics.impressionEvent({ category: SAVED_CARTS_EVENTS.CLEAR_ALL_CART_CONFIRMATION })
        }
        title={COPIES.CART_CLEAR_CONFIRMATION_TITLE}
        titleTextProps={{ category: 'h4' }}
        description={COPIES.CART_CLEAR_CONFIRMATION_DESCRIPTION}
        cancelBtnText={COPIES.CART_CLEAR_CONFIRMATION_CANCEL_BTN_TEXT}
        onPressCancel={() => {
          report('No');
          close();
        }}
        continueBtnText={COPIES.CLEAR_ALL_CART_CONFIRMATION_TEXT}
        onPressContinue={clearAll}
        loading={isClearing}
        btnTertiaryExtraStyle={styles.button}
        btnCriticalExtraStyle={styles.button}
        style={styles.dialog}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { textAlign: 'center', marginBottom: 100 },
  action: { color: '#CE4736' },
  dialog: { width: '80%' },
  button: { elevation: 0, padding: 12 },
});
