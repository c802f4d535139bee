import type { Page } from 'playwright/test';

type Fiber = {
  type: string | { displayName?: string } | null;
  memoizedProps: Record<string, unknown>;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
};

/**
 * Lists each view around a field, a video, a map or a web page that only sometimes is a native view. When it
 * becomes one on a phone, its content leaves the window: the field loses the focus, the video its picture, and
 * the map starts anew. `collapsable={false}` keeps such a view native.
 */
export async function noteMovedViews(page: Page): Promise<string[]> {
  const moved: string[] = [];
  await page.exposeFunction('noteMovedView', (view: string) => moved.push(view));
  await page.addInitScript(watchViews);
  return moved;
}

/** Runs in the page, so it can't use anything outside of this function. */
function watchViews() {
  type Style = Record<string, unknown>;
  const flatten = (style: unknown): Style =>
    Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : ((style || {}) as Style);

  const TOUCHES = /^on(Click|Touch|Pointer|Responder|(Start|Move)ShouldSetResponder)/;

  /** React Native's rule for when a view becomes a native one, instead of being merged into its parent. */
  const holdsContent = ({ style, ...props }: Fiber['memoizedProps']) => {
    const {
      opacity = 1,
      transform,
      zIndex,
      position,
      display,
      overflow,
      elevation,
      boxShadow,
      pointerEvents,
    } = flatten(style);
    return Boolean(
      props.collapsable === false ||
        props.accessible ||
        props['aria-hidden'] ||
        props.id ||
        props.nativeID ||
        (props.importantForAccessibility ?? 'auto') !== 'auto' ||
        ['none', 'box-only'].includes(String(props.pointerEvents ?? pointerEvents)) ||
        Object.keys(props).some(name => TOUCHES.test(name) && props[name]) ||
        opacity !== 1 ||
        transform ||
        (zIndex !== undefined && position !== 'static') ||
        display === 'none' ||
        (overflow && overflow !== 'visible') ||
        elevation ||
        (boxShadow && boxShadow !== 'none'),
    );
  };

  const known = new WeakMap<Fiber, boolean>();
  const look = (fiber: Fiber): boolean => {
    let isAround =
      ['input', 'textarea', 'video', 'iframe'].includes(String(fiber.type)) ||
      fiber.memoizedProps?.testID === 'map';
    for (let child = fiber.child; child; child = child.sibling) isAround = look(child) || isAround;
    if (!isAround || (fiber.type as { displayName?: string } | null)?.displayName !== 'View') return isAround;

    const holds = holdsContent(fiber.memoizedProps);
    if (known.get(fiber) === !holds) {
      const { testID, style } = fiber.memoizedProps;
      Object(window).noteMovedView(`${testID ?? 'View'} ${JSON.stringify(flatten(style))}`);
    }
    known.set(fiber, holds);
    if (fiber.alternate) known.set(fiber.alternate, holds);
    return true;
  };

  // React calls this hook of its developer tools.
  Object(window).__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    // A preview of `npm start` asks for it.
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberRoot: (_: number, root: { current: Fiber }) => look(root.current),
    onCommitFiberUnmount() {},
  };
}
