import { Surface } from '@storefront/design/layout/Surface';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { Card } from '@storefront/ui-kit/widgets/Card';
import type { ComponentProps } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = ComponentProps<typeof BottomSheet> & {
  contentHeight?: DimensionValue;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** The sheet that the payment's screens use. */
export function BottomSheetWrapper({ contentHeight, contentContainerStyle, children, ...rest }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isDesktop = useIsDesktop();
  return (
    // The sheet handles the back key itself, which would otherwise close the payment below.
    <BottomSheet disableHardwareBackClose {...rest} style={[styles.sheet, isDesktop && styles.rounded]}>
      <Surface
        elevation={isPlatform('ios') ? 8 : 14}
        style={[
          styles.surface,
          isDesktop ? styles.rounded : { paddingBottom: bottom },
          { height: contentHeight },
          contentContainerStyle,
        ]}
      >
        <Card
          elevation={0}
          style={{
            height: contentHeight,
            padding: SpacingValue[isDesktop ? 'space-x-large' : 'space-medium'],
          }}
        >
          {children}
        </Card>
      </Surface>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { zIndex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  surface: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  rounded: { borderRadius: 16 },
});
