import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { Pressable, StyleSheet } from 'react-native';
import { useCtaHandler } from '../useCtaHandler';
import type { CtaRecord } from '../widgetRecord';

type Props = { cta: CtaRecord; themeColor?: string };

export function MediaCollectionCta({ cta, themeColor }: Props) {
  const openCta = useCtaHandler();
  const color = themeColor || 'color-basic-0';
  return (
    <Pressable accessibilityRole="link" hitSlop={12} onPress={() => openCta(cta)} style={styles.line}>
      <Text category="btn3" color={color} numberOfLines={1} style={styles.text}>
        {cta.text}
      </Text>
      <SvgIcon icon="ArrowRightFilled" width={16} height={16} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 8,
    marginTop: 16,
  },
  text: { flexShrink: 1 },
});
