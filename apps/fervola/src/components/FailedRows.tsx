import { StyleSheet } from 'react-native';
import { ErrorComponent } from './ErrorComponent';

/** Stands in a list where rows are missing. */
export const FailedRows = ({ retry }: { retry: () => void }) => (
  <ErrorComponent containerStyle={styles.rows} handleClick={retry} />
);

const styles = StyleSheet.create({ rows: { flexGrow: 0, flexBasis: 'auto', paddingVertical: 24 } });
