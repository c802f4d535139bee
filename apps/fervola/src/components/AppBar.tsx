import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { goBack } from '@fervola/shell/navigation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from './IconButton';

export type AppBarProps = {
  hasLeft?: boolean;
  /** Takes the place of the back button. */
  leftComponent?: ReactNode;
  onBackIconPress?: () => void;
  fillColor?: string;
  leftContainerStyle?: StyleProp<ViewStyle>;
  centerComponent?: ReactNode;
  title?: string | null;
  subtitle?: string | null;
  rightComponent?: ReactNode;
  parentContainerStyle?: StyleProp<ViewStyle>;
};

/** The row at a page's top: the back button, the title and the page's own buttons. */
export const AppBar = ({
  hasLeft = true,
  leftComponent,
  onBackIconPress = goBack,
  fillColor = 'background_Primary',
  leftContainerStyle,
  centerComponent,
  title,
  subtitle,
  rightComponent,
  parentContainerStyle,
}: AppBarProps) => (
  <View style={[styles.row, parentContainerStyle]}>
    {hasLeft &&
      (leftComponent ?? (
        <IconButton
          type={IconType.arrowBack}
          size={20}
          fillColor={fillColor}
          accessibilityLabel="Back"
          handlePress={() => onBackIconPress()}
          customStyle={leftContainerStyle}
        />
      ))}
    {centerComponent ??
      (!!title && (
        <View style={styles.title}>
          <Text
            testID="appbar-title"
            variant="header_H3"
            color="text_Highest_Emphasis"
            accessibilityRole="header"
          >
            {title}
          </Text>
          {!!subtitle && (
            <Text testID="appbar-subtitle" variant="body_B3_Med" color="text_Med_Emphasis">
              {subtitle}
            </Text>
          )}
        </View>
      ))}
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 16 },
  title: { flex: 3, alignItems: 'center' },
});
