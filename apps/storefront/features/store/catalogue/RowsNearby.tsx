import { InView } from '@storefront/ui-kit/viewport/InView';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Props<Row> = {
  rows: readonly Row[];
  /** What to expect of a row that was never drawn. */
  rowHeight: number;
  /** Told how high the first rows are. */
  onMeasured: (rowHeight: number) => void;
  renderRow: (row: Row, index: number) => ReactNode;
};

/** Rows that come and go together. */
const GROUP = 5;
/** A larger group holds at most as many smaller ones, so that a phone watches a few dozen places, not hundreds. */
const SPLIT = 10;

/** Rows of a long page, of which those stand there that are on screen or may soon be. */
export function RowsNearby<Row>(props: Props<Row>) {
  // A group that was drawn leaves its height free, also after the larger group around it has gone and come back.
  const [heights] = useState(() => new Map<string, number>());
  return <Groups {...props} from={0} to={props.rows.length} heights={heights} />;
}

type Part<Row> = Props<Row> & { from: number; to: number; heights: Map<string, number> };

function Groups<Row>({ from, to, ...rest }: Part<Row>) {
  let size = GROUP;
  while (size * SPLIT < to - from) size *= SPLIT;
  return Array.from({ length: Math.ceil((to - from) / size) }, (_, at) => {
    const first = from + at * size;
    return <Group key={first} {...rest} from={first} to={Math.min(first + size, to)} />;
  });
}

function Group<Row>(part: Part<Row>) {
  const { from, to, heights, rows, rowHeight, onMeasured, renderRow } = part;
  const window = useWindowDimensions();
  const [isNear, setIsNear] = useState(from === 0);
  const name = `${from}-${to}`;
  const count = to - from;
  const isSmall = count <= GROUP;

  return (
    <InView
      // What is inside a larger group needs time to find out that it is near.
      reach={(isSmall ? 1.5 : 4) * window.height}
      onChange={setIsNear}
      onLayout={({ nativeEvent }) => {
        if (!isNear) return;
        heights.set(name, nativeEvent.layout.height);
        if (isSmall && from === 0) onMeasured(nativeEvent.layout.height / count);
      }}
      style={!isNear && { height: heights.get(name) ?? count * rowHeight }}
    >
      {isNear &&
        (isSmall ? rows.slice(from, to).map((row, at) => renderRow(row, from + at)) : <Groups {...part} />)}
    </InView>
  );
}
