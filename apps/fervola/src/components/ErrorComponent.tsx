import { Icon, IconType } from '@fervola/design/Icon';
import { ErrorIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { isNetworkAvailable } from '@fervola/shell/host/hostBridge';
import { goBack } from '@fervola/shell/navigation';
import { Button } from '@foundation/buttons/Button';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  title?: string;
  description?: string;
  hasButton?: boolean;
  buttonText?: string;
  handleClick?: () => void;
  hasBackButton?: boolean;
  handleBackClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Stands in place of a screen's content that can't be shown, and offers a way on. */
export function ErrorComponent({
  title,
  description,
  hasButton = true,
  buttonText,
  handleClick,
  hasBackButton = false,
  handleBackClick = goBack,
  containerStyle,
  testID,
}: Props) {
  const texts = useUpdatedLocalization('ERROR');
  const [isOnline, setIsOnline] = useState(true);
  useEffect(() => {
    isNetworkAvailable().then(setIsOnline, () => {});
  }, []);

  return (
    <View testID={testID} style={[styles.page, containerStyle]}>
      {hasBackButton && (
        <Pressable
          testID="BACK_PRESS"
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={12}
          onPress={() => handleBackClick()}
          style={styles.back}
        >
          <Icon type={IconType.arrowBack} size={20} />
        </Pressable>
      )}
      <ErrorIcon />
      <Text testID="errorTitle" variant="header_H4_Black" textAlign="center" style={styles.title}>
        {title ?? (isOnline ? texts.DEFAULT_ERROR_TITLE : texts.NO_INTERNET_ERROR_TITLE)}
      </Text>
      <Text testID="errorDescription" variant="body_B1_Reg" textAlign="center" style={styles.description}>
        {description ?? (isOnline ? texts.DEFAULT_ERROR_DESCRIPTION : texts.NO_INTERNET_ERROR_DESCRIPTION)}
      </Text>
      {hasButton && (
        <Button testID="changeLocationHandler" variant="tertiary" onPress={() => handleClick?.()}>
          {buttonText ?? texts.DEFAULT_ERROR_BUTTON_TEXT}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: BaseTheme.colors.light.background_Primary,
  },
  back: { position: 'absolute', top: 50, left: 20 },
  title: { marginTop: 20 },
  description: { marginTop: 8, marginBottom: 24 },
});
