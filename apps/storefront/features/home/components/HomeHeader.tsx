import { type Ref, useImperativeHandle } from 'react';
import { type CollapsibleHeader, useCollapsibleHeader } from '../useCollapsibleHeader';
import { CompactHeader } from './masthead/CompactHeader';

export type HomeHeaderHandle = Pick<ReturnType<typeof useCollapsibleHeader>, 'onScroll'>;

type Props = { ref: Ref<HomeHeaderHandle>; height: number };

const drawHeader = (header: CollapsibleHeader) => <CompactHeader {...header} />;

/** A component of its own, so that the feed isn't drawn again when the header comes or goes. */
export function HomeHeader({ ref, height }: Props) {
  const { onScroll, renderHeader } = useCollapsibleHeader({ Component: drawHeader, height });
  useImperativeHandle(ref, () => ({ onScroll }), [onScroll]);
  return renderHeader();
}
