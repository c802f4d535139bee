import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { resetNavigationToHome } from '@fervola/shell/navigation';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorComponent } from './ErrorComponent';

/** Replaces a page for which the server has nothing, with a button to the home. */
export function EmptyPage(props: ComponentProps<typeof ErrorComponent>) {
  const texts = useUpdatedLocalization('COMMON');
  return (
    <ErrorComponent
      isSearchError
      title={texts.no_result_found_primary_text}
      description={texts.no_result_found_secondary_text}
      buttonText={texts.go_back_to_home}
      handleClick={resetNavigationToHome}
      containerStyle={styles.page}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
