import { LinearGradient } from '@platform/LinearGradient';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';

const HEIGHT = isPlatform('web') ? 232 : 272;
const LOGO = 'doriv/doriv_logo_translucent';

/** The coloured band behind the top of the account. */
export function BackgroundTheme({ loading = false }: { loading?: boolean }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const logo = isLarge ? { width: 635, height: 173 } : { width: 450, height: 126 };

  return (
    <View
      pointerEvents="none"
      style={[styles.band, { backgroundColor: value[loading ? 'color-basic-30' : 'color-primary'] }]}
    >
      {!loading && (
        <LinearGradient
          colors={[value['color-basic-0'], value['color-basic-100']]}
          start={{ x: -0.5, y: -0.5 }}
          end={{ x: 1.5, y: 1.5 }}
          style={styles.shade}
        />
      )}
      <CdnImage id={LOGO} {...logo} style={[styles.logo, isLarge && styles.left]} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  shade: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  logo: { alignSelf: 'center' },
  left: { alignSelf: 'flex-start' },
});
