import { TitleSeparator } from '@fervola/components/TitleSeparator';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getWidthHeightStyles } from '@fervola/shell/utilities/getWidthHeightStyles';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { Picture } from '@platform/Picture';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { type LayoutHeader, restaurantContext } from '../../logic/layoutCard';

type Props = { header?: LayoutHeader | null; restaurantId?: string; testID?: string };

/** The title of a card of pictures, with a link to all of them. */
export function InfoLayoutHeader({ header, restaurantId, testID }: Props) {
  const { title, imageId, subtitle, headerStyle, headerImageStyle, headerStyling } = header ?? {};
  if (!title && !imageId) return null;

  const size = getWidthHeightStyles({ width: 43, height: 15 }, headerImageStyle ?? {});
  const picture = !!imageId && (
    <Picture
      source={{ uri: formatCloudinaryUrl(imageId, size.width) }}
      resizeMode="stretch"
      style={[size, styles.picture]}
    />
  );
  const link = <Link header={header} restaurantId={restaurantId} />;
  const insets = removeNullValues(headerStyle);

  if (headerStyling?.showSeparator) {
    return (
      <View testID={testID} style={[styles.row, styles.withLine, insets]}>
        {picture}
        <View style={styles.texts}>
          <View style={[styles.row, styles.titleAndLink]}>
            <Text
              variant={getVariant(headerStyling.titleFontName, 'header_H5')}
              accessibilityRole="header"
              numberOfLines={1}
              style={[styles.title, headerStyling.titleStyle as StyleProp<TextStyle>]}
            >
              {title}
            </Text>
            {link}
          </View>
          {!!subtitle && (
            <Text
              testID="info-image-layout-subtitle"
              variant="button_Text_BT5"
              color="primary"
              style={styles.subtitle}
            >
              {subtitle}
            </Text>
          )}
        </View>
        <TitleSeparator />
      </View>
    );
  }
  return (
    <View testID={testID} style={[styles.plain, insets]}>
      <View style={styles.row}>
        {picture}
        <Text variant="header_H5" accessibilityRole="header" style={styles.plainTitle}>
          {title}
        </Text>
        {link}
      </View>
      {!!subtitle && (
        <Text testID="info-image-layout-subtitle" variant="body_B2_Med" style={styles.plainSubtitle}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

function Link({ header, restaurantId }: Omit<Props, 'testID'>) {
  const { action, headerStyling, title } = header ?? {};
  if (!action?.link) return null;

  function follow() {
    const context = restaurantContext(restaurantId, title);
    logClickEvent(EVENTS.EVENTDEAL_WIDGET_VIEW_ALL, { screen: LOG_SCREEN_NAME.RESTAURANT_DETAIL, context });
    handleNavigation(action?.link);
  }
  return (
    <Pressable
      testID="info-image-layout-cta"
      accessibilityRole="link"
      hitSlop={40}
      onPress={follow}
      style={!headerStyling?.showSeparator && styles.plainLink}
    >
      <Text variant="button_Text_BT5" color="primary">
        {headerStyling?.showSeparator ? action.text : action.text?.toUpperCase()}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  withLine: { maxWidth: 0.7 * SCREEN_WIDTH, paddingLeft: 8 },
  picture: { marginRight: 4 },
  texts: { flexShrink: 1 },
  titleAndLink: { gap: 8 },
  title: { flexShrink: 1, paddingLeft: 4 },
  subtitle: { marginTop: 3 },
  plain: { paddingLeft: 8 },
  plainSubtitle: { marginTop: 3, marginLeft: 8, marginBottom: 8 },
  plainTitle: { flex: 1, marginTop: 4, marginLeft: 8, marginRight: 3 },
  plainLink: { marginRight: 20 },
});
