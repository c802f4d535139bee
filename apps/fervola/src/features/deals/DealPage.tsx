import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { goBack } from '@fervola/shell/navigation';
import { isIOS } from '@fervola/shell/platformFlags';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  title?: string | null;
  subtitle?: string | null;
  leave?: () => void;
  children: ReactNode;
};

/** The frame of a deal's page, which shows before the deal has loaded. */
export const DealPage = ({ title, subtitle, leave = goBack, children }: Props) => (
  <FvPageWrapper
    safeAreaEdges={['bottom']}
    showStatusBar
    statusBarBackgroundColor={isIOS ? COLORS.light.background_Secondary : COLORS.custom.status_bar}
    barStyle={STATUS_BAR_STYLE.DARK_CONTENT}
    showAppBar
    appBarProps={{
      leftComponent: <DealSelectionHeader title={title} subtitle={subtitle} leave={leave} />,
    }}
    style={styles.page}
  >
    {children}
  </FvPageWrapper>
);

const DealSelectionHeader = ({ title, subtitle, leave }: Omit<Props, 'children'>) => (
  <View style={styles.header}>
    <IconButton
      type={IconType.arrowBack}
      size={20}
      fillColor="text_Highest_Emphasis"
      accessibilityLabel="Back"
      handlePress={leave}
    />
    <View style={styles.heading}>
      <Text variant="body_B1_Bold" color="text_High_Emphasis" accessibilityRole="header" numberOfLines={1}>
        {title}
      </Text>
      <Text variant="body_B3_Reg" color="text_Med_Emphasis" numberOfLines={1}>
        {subtitle}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.light.background_Secondary },
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  heading: { flex: 1, minHeight: 36 },
});
