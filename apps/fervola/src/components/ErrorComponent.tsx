import { useReactiveVar } from '@apollo/client/react';
import { Icon, IconType } from '@fervola/design/Icon';
import { ErrorIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { appConfigFallback } from '@fervola/graphql/appConfigFallback';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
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
  /** The search found nothing, which is no error. */
  isSearchError?: boolean;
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
  isSearchError = false,
  containerStyle,
  testID,
}: Props) {
  const texts = useUpdatedLocalization('ERROR');
  const assets = useReactiveVar(proxyConfigVariable)?.assets ?? appConfigFallback.assets;
  const picture = assets?.errorSearchImage?.url;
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
      {isSearchError ? (
        <StaticImage
          imageSrc={{ uri: formatCloudinaryUrl(picture, 155) }}
          imageStyle={styles.searchPicture}
        />
      ) : (
        <ErrorIcon />
      )}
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
  searchPicture: { width: 155, height: 175 },
  back: { position: 'absolute', top: 50, left: 20 },
  title: { marginTop: 20 },
  description: { marginTop: 8, marginBottom: 24 },
});
