import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CdnImage } from '../media/CdnImage';
import { ErrorPicture } from './ErrorPicture';

type Props = Omit<ViewProps, 'children'> & {
  title?: string | null;
  message?: string | null;
  /** Shows a button to try again. */
  onRetry?: () => void;
  retryBtnText?: string;
  innerStyle?: StyleProp<ViewStyle>;
  /**
   * Keeps the content inside the phone's safe area; switch it off where the view is only a part of the
   * screen.
   */
  applyInset?: boolean;
  customBGColor?: ThemeColor;
};

const LARGEST_PICTURE = 166.17;

export function GenericErrorView({
  title,
  message,
  onRetry,
  retryBtnText = 'Retry',
  style,
  innerStyle,
  applyInset = true,
  customBGColor = 'color-background-primary',
  ...rest
}: Props) {
  const { value: theme } = useTheme();
  const { width } = useWindowDimensions();
  const pictureWidth = Math.min(0.44 * width, LARGEST_PICTURE);
  const Container = applyInset ? SafeAreaView : View;

  return (
    <Container
      style={[styles.container, !applyInset && styles.part, { backgroundColor: theme[customBGColor] }, style]}
      {...rest}
    >
      <View style={[styles.content, innerStyle]}>
        <Picture width={pictureWidth} height={0.93 * pictureWidth} />
        <View style={styles.texts}>
          <Text category="h3" color="high" style={styles.text}>
            {title || 'Ooops!'}
          </Text>
          <Text category="b2" color="color-basic-60" weight="medium" style={[styles.text, styles.message]}>
            {message || "Something's not right. Please try again later."}
          </Text>
        </View>
        {onRetry && (
          <View style={styles.retry}>
            <Button accessibilityRole="button" accessibilityLabel={retryBtnText} onPress={() => onRetry()}>
              {retryBtnText}
            </Button>
          </View>
        )}
      </View>
    </Container>
  );
}

/** Falls back to a picture in the code, as the network may be down. */
function Picture(size: { width: number; height: number }) {
  const [isMissing, setIsMissing] = useState(false);
  if (isMissing) return <ErrorPicture {...size} />;
  return (
    <CdnImage {...size} id="doriv/generic_error" resizeMode="contain" onError={() => setIsMissing(true)} />
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SpacingValue['space-medium'],
  },
  // For a view with other content above and below it.
  part: { paddingVertical: SpacingValue['space-x-large'] },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: {
    maxWidth: 280,
    alignItems: 'center',
    marginTop: 2 * SpacingValue['space-xx-large'],
    marginBottom: SpacingValue['space-x-small'],
  },
  text: { textAlign: 'center' },
  message: { marginTop: SpacingValue['space-x-small'] },
  retry: { width: 180, marginTop: SpacingValue['space-xx-large'] },
});
