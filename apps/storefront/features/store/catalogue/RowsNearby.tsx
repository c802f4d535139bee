import { InView } from '@storefront/ui-kit/viewport/InView';
import { type ReactNode, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { inRows } from '../logic/catalogRows';

type Props<Row> = {
  rows: readonly Row[];
  /** About; the rows that were drawn once are known better. */
  rowHeight: number;
  renderRow: (row: Row, index: number) => ReactNode;
};

const GROUP = 8;

/** Rows of a long page, of which those stand there that are on screen or may soon be. */
export const RowsNearby = <Row,>({ rows, rowHeight, renderRow }: Props<Row>) =>
  inRows(rows, GROUP).map((group, at) => (
    <Group
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
      key={at}
      height={group.length * rowHeight}
      isFirst={at === 0}
      renderRows={() => group.map((row, index) => renderRow(row, at * GROUP + index))}
    />
  ));

type GroupProps = { height: number; isFirst: boolean; renderRows: () => ReactNode };

function Group({ height, isFirst, renderRows }: GroupProps) {
  const window = useWindowDimensions();
  const measured = useRef(height);
  /** What an undrawn group leaves free. */
  const [room, setRoom] = useState(isFirst ? undefined : height);

  return (
    <InView
      reach={1.5 * window.height}
      onChange={isNear => setRoom(isNear ? undefined : measured.current)}
      onLayout={({ nativeEvent }) => {
        measured.current = nativeEvent.layout.height;
      }}
      style={{ height: room }}
    >
      {room === undefined && renderRows()}
    </InView>
  );
}
