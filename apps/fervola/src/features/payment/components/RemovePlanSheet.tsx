import { useReactiveVar } from '@apollo/client/react';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { SCREEN_WIDTH, WINDOW_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { Button } from '@foundation/buttons/Button';
import { ImageBackground } from '@platform/ImageBackground';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BillCart } from '../data/Cart';

type Props = {
  removePlanComm: NonNullable<NonNullable<BillCart['data']>['removePlanComm']>;
  removePlan: (planId: string) => void;
  closeModal: () => void;
};

/** Asks before the plan is removed, and shows what the diner would lose. */
export const RemovePlanSheet = memo(function RemovePlanSheet({
  removePlanComm,
  removePlan,
  closeModal,
}: Props) {
  const { DONT_REMOVE_PLAN, REMOVE_PLAN } = useUpdatedLocalization('PAYMENT.CART');
  const header = useReactiveVar(proxyConfigVariable)?.assets?.tipHeaderImage?.url;
  const { title, titleEmojiUnicode, content } = removePlanComm;
  return (
    <View testID="removePlanContainer">
      <ImageBackground
        source={{ uri: formatCloudinaryUrl(header, SCREEN_WIDTH) }}
        resizeMode="cover"
        style={styles.header}
      >
        <Text testID="removePlanHeader" variant="header_H5" accessibilityRole="header">
          {`${title ?? ''} ${emojiOf(titleEmojiUnicode)}`}
        </Text>
      </ImageBackground>
      <View style={styles.card}>
        <Text variant="header_H3_Black" allowParser parserDictionary={TAGS}>
          {content?.title}
        </Text>
        <Text variant="body_B3_Reg">{content?.subTitle}</Text>
      </View>
      <View style={styles.footer}>
        <Button variant="secondary" onPress={closeModal} style={styles.button}>
          {DONT_REMOVE_PLAN}
        </Button>
        <Button
          testID="removePlanCta"
          onPress={() => {
            removePlan('');
            closeModal();
          }}
          style={styles.button}
        >
          {REMOVE_PLAN}
        </Button>
      </View>
    </View>
  );
});

/** The server sends either the emoji itself or its code point: "1F632". */
const emojiOf = (text?: string | null) =>
  text && /^[0-9a-f]{4,6}$/i.test(text) ? String.fromCodePoint(Number.parseInt(text, 16)) : (text ?? '');

const TAGS = { em: { tag: Text, props: { variant: 'header_H3_Black', color: 'primary' } } };

const styles = StyleSheet.create({
  header: { height: scaleSize(60), justifyContent: 'center', paddingHorizontal: 20 },
  card: {
    marginVertical: 24,
    marginHorizontal: 16,
    padding: 16,
    gap: 4,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: COLORS.light.border_Secondary,
    boxShadow: '0px 2px 8px rgba(0,0,0,0.08)',
  },
  footer: {
    minHeight: 0.12 * WINDOW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    boxShadow: '0px -2px 8px rgba(0,0,0,0.08)',
  },
  button: { width: WINDOW_WIDTH / 2 - 32 },
});
