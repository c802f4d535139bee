import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { StyleSheet, View } from 'react-native';

/** Says how a deal is used, below the card that it belongs to. */
export function NoteComponent() {
  const { TEXT } = useUpdatedLocalization('NOTE');
  return (
    <View testID="noteComponentId" style={styles.strip}>
      <Text
        testID="noteDescriptionId"
        variant="captionText"
        color="primary"
        textAlign="center"
        numberOfLines={1}
      >
        {TEXT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 45,
    marginTop: 42,
    marginHorizontal: 10,
    paddingTop: 25,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.custom.background_overlay_highlight,
    boxShadow: '0px 1px 4px rgba(27, 30, 36, 0.1)',
  },
});
