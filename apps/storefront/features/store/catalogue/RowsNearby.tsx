import { InView } from '@storefront/ui-kit/viewport/InView';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Props<Row> = {
  rows: readonly Row[];
  /** The expected height of rows that haven't been drawn. */
  rowHeight: number;
  /** Called with the height of the first rows. */
  onMeasured: (rowHeight: number) => void;
  renderRow: (row: Row, index: number) => ReactNode;
};

/** The number of rows that are mounted and removed together. */
const GROUP = 5;
/**
 * The number of smaller groups in a larger one, so that a phone watches a few dozen places instead of
 * hundreds.
 */
const SPLIT = 10;

/** The rows of a long page. Only those on the screen, or near it, are mounted. */
export function RowsNearby<Row>(props: Props<Row>) {
  // The measured heights of groups, which keep their place free. Kept here, so that they outlive the larger
  // group around them.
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
      // A larger group reaches further, so that the groups inside have time to find out that they are near.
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
