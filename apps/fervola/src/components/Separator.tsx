import { DashedLineIcon, LeftCutIcon, RightCutIcon } from '@fervola/design/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const FIRST_WIDTH = 280;

/** Where a ticket would be torn: a dashed line between two notches. */
export function Separator({ isSideSegmentVisible = true }: { isSideSegmentVisible?: boolean }) {
  const [width, setWidth] = useState(FIRST_WIDTH);
  return (
    <View style={styles.row}>
      {isSideSegmentVisible && <LeftCutIcon />}
      <View style={styles.line} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <DashedLineIcon width={width} />
      </View>
      {isSideSegmentVisible && <RightCutIcon />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', height: 26, alignItems: 'center', justifyContent: 'center' },
  line: { width: '84%' },
});
