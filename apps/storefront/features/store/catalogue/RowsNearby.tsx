import { InView } from '@storefront/ui-kit/viewport/InView';
import { type ReactNode, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { inRows } from '../logic/catalogRows';

type Props<Row> = {
  rows: readonly Row[];
  /** What to expect of a row that was never drawn. */
  rowHeight: number;
  /** Told how high the first rows are. */
  onMeasured: (rowHeight: number) => void;
  renderRow: (row: Row, index: number) => ReactNode;
};

const GROUP = 5;

/** Rows of a long page, of which those stand there that are on screen or may soon be. */
export const RowsNearby = <Row,>({ rows, rowHeight, onMeasured, renderRow }: Props<Row>) =>
  inRows(rows, GROUP).map((group, at) => (
    <Group
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
      key={at}
      expectedHeight={group.length * rowHeight}
      onMeasured={at === 0 ? height => onMeasured(height / group.length) : undefined}
      renderRows={() => group.map((row, index) => renderRow(row, at * GROUP + index))}
    />
  ));

type GroupProps = {
  expectedHeight: number;
  /** Only the first group has it, and is drawn at once. */
  onMeasured?: (height: number) => void;
  renderRows: () => ReactNode;
};

function Group({ expectedHeight, onMeasured, renderRows }: GroupProps) {
  const window = useWindowDimensions();
  const height = useRef(0);
  /** What the group leaves free while it isn't drawn. */
  const [room, setRoom] = useState<number | 'expected' | 'none'>(onMeasured ? 'none' : 'expected');
  const isDrawn = room === 'none';

  return (
    <InView
      reach={1.5 * window.height}
      onChange={isNear => setRoom(isNear ? 'none' : height.current)}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        if (isDrawn) onMeasured?.(height.current);
      }}
      style={!isDrawn && { height: room === 'expected' ? expectedHeight : room }}
    >
      {isDrawn && renderRows()}
    </InView>
  );
}
