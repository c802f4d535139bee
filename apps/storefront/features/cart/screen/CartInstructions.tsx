import { growingField } from '@platform/growingField';
import { textStyle } from '@storefront/design/text/textStyle';
import { noFocusRing } from '@storefront/design/theme/noFocusRing';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { CART_V2_ERRORS_STATUS } from '../data/cartStatus';
import { useCartInstructions } from '../data/useCartInstructions';
import { useCartStatus } from '../data/useCartView';

const SETTLED_MS = 300;
const COPY = 'Write instructions, gifting ideas etc...';

/** The shopper's note to the seller, which is sent with the order. */
export function CartInstructions() {
  const { storeId } = useStoreInfo();
  const cartStatus = useCartStatus(storeId);
  return CART_V2_ERRORS_STATUS.includes(cartStatus) ? null : <Note key={storeId} storeId={storeId} />;
}

function Note({ storeId }: { storeId: string }) {
  const { value } = useTheme();
  const [instruction, setInstruction] = useCartInstructions(storeId);
  /** The text while the shopper writes. The order takes the stored note, so nothing else is kept here. */
  const [draft, setDraft] = useState<string>();

  const write = useEffectEvent(() => {
    if (draft === undefined) return;
    setInstruction(draft);
    setDraft(undefined);
  });
  useEffect(() => {
    if (draft === undefined) return;
    const timer = setTimeout(() => write(), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [draft]);
  useEffect(() => () => write(), []);

  return (
    <Card style={styles.card}>
      <TextInput
        aria-label="Instructions for the seller"
        placeholder={COPY}
        placeholderTextColor={value['color-basic-45']}
        selectionColor={value['color-primary']}
        multiline
        value={draft ?? instruction}
        onChangeText={setDraft}
        // Stored on blur, which comes before a press on the order button.
        onBlur={() => write()}
        style={[textStyle('b2'), styles.field, growingField, { color: value['color-basic-100'] }]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  field: {
    ...noFocusRing,
    minHeight: 18,
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-large'],
    borderWidth: 0,
    fontSize: 14,
    lineHeight: 16,
  },
});
