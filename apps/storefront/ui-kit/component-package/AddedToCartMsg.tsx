import { Text } from '@storefront/design/text/Text';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChatMessage } from './ChatMessage';

type Props = { message: ChatMessage<{ productName: string }> };

export const AddedToCartMsg = memo(function AddedToCartMsg({ message }: Props) {
  const name = message.payload?.productName;
  if (!name) return null;
  return (
    <View style={styles.row}>
      <Text category="b3" color="color-basic-60" numberOfLines={1} ellipsizeMode="middle">
        {`Item "${name}" added to cart`}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
});
