import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { StyleSheet } from 'react-native';

type Props = {
  title: string;
  /** Places the title in the page's column. */
  container?: boolean;
};

export function SectionTitle({ title, container = true }: Props) {
  const text = (
    <Text category="b1" weight="bold" role="heading" style={styles.title}>
      {title}
    </Text>
  );
  return container ? <Container>{text}</Container> : text;
}

const styles = StyleSheet.create({
  title: { marginTop: SpacingValue['space-xx-large'], marginBottom: SpacingValue['space-medium'] },
});
