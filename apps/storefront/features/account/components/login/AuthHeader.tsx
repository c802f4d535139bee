import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStepInset } from './useStepInset';

type Props = { title: string; description?: string; onBack?: () => void };

/** The band at the top of a step of the login. */
export function AuthHeader({ title, description, onBack }: Props) {
  const { value } = useTheme();
  const paddingHorizontal = useStepInset();

  return (
    <CdnImageBackground
      id="doriv/consumer_signup"
      style={{
        backgroundColor: value['color-primary-light'],
        paddingTop: SpacingValue['space-large'],
        paddingHorizontal,
      }}
    >
      <SafeAreaView edges={['top']} style={styles.content}>
        {onBack && (
          <SvgIcon
            icon="ArrowLeft"
            color="color-basic-75"
            accessibilityLabel="Back"
            hitSlop={12}
            onPress={onBack}
          />
        )}
        <View style={styles.texts}>
          <Text category="h3" weight="bold" color="highest" numberOfLines={1} role="heading">
            {title}
          </Text>
          {!!description && (
            <Text category="b2" color="medium" numberOfLines={2}>
              {description}
            </Text>
          )}
        </View>
      </SafeAreaView>
    </CdnImageBackground>
  );
}

const styles = StyleSheet.create({
  // Left-aligned: if the arrow were stretched, it would take presses on the whole row.
  content: { alignItems: 'flex-start', minHeight: 120, paddingBottom: SpacingValue['space-large'] },
  texts: { flexGrow: 1, justifyContent: 'flex-end', gap: 4, marginTop: SpacingValue['space-x-small'] },
});
