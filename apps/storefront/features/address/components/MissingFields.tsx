import { Button } from '@storefront/design/controls/Button';
import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { isValidPincode, VALID_PINCODE_LENGTH } from '@storefront/ui-kit/format/numbers';
import { StyleSheet, View } from 'react-native';
import type { TypedFields } from '../logic/completion';

type Props = {
  showPincode: boolean;
  showCity: boolean;
  showState: boolean;
  typed: TypedFields;
  onType: (typed: TypedFields) => void;
  onContinue: () => void;
};

/** Fields for the missing details of a saved address. */
export function MissingFields({ showPincode, showCity, showState, typed, onType, onContinue }: Props) {
  const { name } = useStoreInfo();
  const { pincode, city, state } = typed;
  const isShort =
    (showPincode && !isValidPincode(pincode.trim())) ||
    (showCity && !city.trim()) ||
    (showState && !state.trim());
  return (
    <View style={styles.fields}>
      <Text category="b2" color="primary">
        For a hassle free delivery,
        <Text category="b2" weight="bold" color="primary">{` ${name} `}</Text>
        has requested the following info:
      </Text>
      {showPincode && (
        <Input
          autoFocus
          testID="input-pincode"
          placeholder="Confirm pincode"
          keyboardType="phone-pad"
          maxLength={VALID_PINCODE_LENGTH}
          value={pincode}
          onChangeText={text => onType({ ...typed, pincode: text })}
        />
      )}
      {showCity && (
        <Input
          autoFocus={!showPincode}
          testID="input-city"
          placeholder="Confirm city"
          value={city}
          onChangeText={text => onType({ ...typed, city: text })}
        />
      )}
      {showState && (
        <Input
          autoFocus={!showPincode && !showCity}
          testID="input-state"
          placeholder="Confirm state"
          value={state}
          onChangeText={text => onType({ ...typed, state: text })}
        />
      )}
      <Button size="large" disabled={isShort} onPress={onContinue}>
        Continue
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
