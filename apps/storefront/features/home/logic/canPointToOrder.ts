type Header = { headerShown: boolean; offset: number; isScrollMoving: boolean; height: number };

/** Whether a tip under the home's header stands still, and over the feed's top or well inside it. */
export const canPointToOrder = ({ headerShown, offset, isScrollMoving, height }: Header) =>
  headerShown ? !isScrollMoving && (offset === 0 || offset > height) : offset === 0;
