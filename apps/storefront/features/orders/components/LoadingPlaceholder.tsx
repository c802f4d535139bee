import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';
import { BackgroundTheme } from './BackgroundTheme';
import { useHeadInset } from './useHeadInset';

const LINKS = isPlatform('web') ? [1, 2] : [1, 2, 3, 4];

/** The outline of the account while it loads. */
export function LoadingPlaceholder() {
  const { value } = useTheme();
  const inset = useHeadInset(80);

  return (
    <View style={[styles.page, { paddingTop: inset, backgroundColor: value['color-background-secondary'] }]}>
      <BackgroundTheme loading />
      <Container style={styles.column}>
        <View style={styles.person}>
          <Shimmer width={160} height={24} style={styles.bar} />
          <Shimmer width={200} height={12} style={styles.bar} />
          <Shimmer width={120} height={12} style={styles.bar} />
        </View>
        <Card style={styles.card}>
          {LINKS.map(link => (
            <Shimmer key={link} height={22} style={styles.bar} />
          ))}
        </Card>
        <Shimmer width={120} height={16} style={styles.bar} />
        <Card style={styles.card}>
          <Shimmer height={38} style={styles.bar} />
          <Shimmer height={4} style={styles.bar} />
          <Shimmer width="60%" height={16} style={styles.bar} />
          <Shimmer width="80%" height={12} style={styles.bar} />
        </Card>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  column: { marginTop: 20, gap: 20 },
  person: { gap: 12 },
  card: { gap: 20 },
  bar: { borderRadius: 8 },
});
