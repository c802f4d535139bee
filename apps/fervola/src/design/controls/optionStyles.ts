import { StyleSheet } from 'react-native';

/** What radio and checkbox groups have in common. */
export const optionStyles = {
  ...StyleSheet.create({
    group: { margin: 6 },
    row: { flexDirection: 'row', alignItems: 'center', margin: 6, marginLeft: 1, marginBottom: 26 },
    // Marks are drawn in the top left of their surface; the margin aligns them with the label.
    mark: { alignItems: 'center', justifyContent: 'center', marginTop: 2 },
  }),
  // Half of the space between two rows.
  touchArea: { top: 12, bottom: 12 },
};
