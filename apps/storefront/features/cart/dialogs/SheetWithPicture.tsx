import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type SheetWithPictureProps = Pick<
  ComponentProps<typeof BottomSheet>,
  'open' | 'onClose' | 'overlayStyle'
> & {
  /** The picture is at most `widest` wide, and at most `share` of the window's width. */
  picture: { id: string; widest: number; share: number };
  /** The handler for the content's layout. */
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
};

const LARGE_WIDTH = 420;

/** A sheet with a picture that stands half above its edge. */
export function SheetWithPicture({ picture, onLayout, children, ...sheet }: SheetWithPictureProps) {
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const isLarge = useIsDesktop();
  const width = Math.min(picture.widest, picture.share * window.width);
  const height = 0.8 * width;
  return (
    <BottomSheet {...sheet} style={[styles.sheet, isLarge && styles.large]}>
      <View onLayout={onLayout} style={styles.content}>
        <CdnImage
          id={picture.id}
          width={width}
          height={height}
          isImageKitEnabled
          style={{ marginTop: -height / 2 - (isLarge ? SpacingValue['space-large'] : 0) }}
        />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.scroller}
          // The paddings leave room for the button's shadow, which the scroller would cut off.
          contentContainerStyle={[
            styles.texts,
            { paddingBottom: Math.max(bottom, SpacingValue['space-x-large']) },
          ]}
        >
          {children}
        </ScrollView>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  // When a keyboard takes the space, the picture shrinks, not the sheet.
  sheet: { flexShrink: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  large: { width: LARGE_WIDTH, borderRadius: 20 },
  content: {
    flexShrink: 1,
    alignItems: 'center',
    gap: SpacingValue['space-medium'],
  },
  scroller: { alignSelf: 'stretch' },
  texts: {
    alignItems: 'center',
    gap: SpacingValue['space-medium'],
    paddingHorizontal: SpacingValue['space-medium'],
  },
});
