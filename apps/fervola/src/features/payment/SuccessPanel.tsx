import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { resetNavigationToHome } from '@fervola/shell/navigation';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  testID?: string;
  loading: boolean;
  error: unknown;
  refetch: () => Promise<unknown>;
  children: ReactNode;
};

/** The green page that celebrates a payment, once its details are known. */
export function SuccessPanel({ testID, loading, error, refetch, children }: Props) {
  const { ERROR_DESCRIPTION_SUCCESS_SCREEN } = useUpdatedLocalization('ERROR');
  if (error && !loading) {
    return (
      <>
        <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
        <ErrorComponent
          hasBackButton
          handleBackClick={resetNavigationToHome}
          description={ERROR_DESCRIPTION_SUCCESS_SCREEN}
          handleClick={() => refetch().catch(() => {})}
        />
      </>
    );
  }
  return (
    <View testID={testID} style={styles.panel}>
      <FvStatusBar backgroundColor={GREEN} barStyle={STATUS_BAR_STYLE.LIGHT_CONTENT} />
      {loading ? (
        <View style={styles.loader}>
          <ActivityIndicator size="large" color={COLORS.dark.text_Button_Primary} />
        </View>
      ) : (
        children
      )}
    </View>
  );
}

const GREEN = COLORS.custom.background_green;

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: GREEN, elevation: 10 },
  loader: { marginTop: 40 },
});
