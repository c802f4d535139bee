import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PreviewHeaderProps } from './MediaPreviewScreenModal';

export function PreviewHeader({ onBack, style, backIconColor, title }: PreviewHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View role="banner" aria-label="Preview Media" style={[styles.bar, { marginTop: top }, style]}>
      <SvgIcon
        icon="ArrowLeft"
        color={backIconColor}
        onPress={onBack}
        hitSlop={12}
        accessibilityLabel="Back"
      />
      <View style={styles.title}>{title}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
});
