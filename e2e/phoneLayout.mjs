/**
 * React Native lays out its views with Yoga, a browser by the rules of CSS. This function runs in the page:
 * it reads the app's views and styles from React, lays them out with Yoga, too, and returns the differences.
 */
async function compare(yogaAddress) {
  const yoga = await (await import(yogaAddress)).loadYoga();
  const config = yoga.Config.create();
  config.setPointScaleFactor(devicePixelRatio);
  // React Native keeps the errors of earlier Yoga versions.
  config.setErrata(yoga.ERRATA_ALL);

  const KEYWORDS = {
    display: 'DISPLAY',
    flexDirection: 'FLEX_DIRECTION',
    alignContent: 'ALIGN',
    alignItems: 'ALIGN',
    alignSelf: 'ALIGN',
    justifyContent: 'JUSTIFY',
  };
  const SIZES = /^(flex|flexGrow|flexShrink|flexBasis|width|height|(min|max)(Width|Height))$/;
  const PLACES = /^(left|top|right|bottom|start|end)$/;
  const AROUND = /^set(Margin|Padding|Border)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)(Width)?$/;
  const GAPS = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };
  const constant = (...words) => yoga[words.join('_').replaceAll('-', '_').toUpperCase()];
  const isScrolling = style => /auto|scroll/.test([style.overflow, style.overflowX, style.overflowY]);

  function setStyle(node, style) {
    for (const [name, value] of Object.entries(style)) {
      const setter = `set${name[0].toUpperCase()}${name.slice(1)}`;
      const [, around, edge] = setter.match(AROUND) ?? [];
      const keyword = KEYWORDS[name] && constant(KEYWORDS[name], String(value));
      const isAutoMargin = around === 'Margin' && value === 'auto';
      if (keyword !== undefined) node[setter](keyword);
      else if (!Number.isFinite(value) && !/^-?[\d.]+%$/.test(value) && !isAutoMargin) continue;
      else if (SIZES.test(name)) node[setter](value);
      else if (PLACES.test(name)) node.setPosition(constant('edge', name), value);
      else if (GAPS[name]) node.setGap(constant('gutter', GAPS[name]), value);
      else if (around) node[`set${around}`](constant('edge', edge || 'all'), value);
    }
    const [width, height = 1] = String(style.aspectRatio).split('/').map(Number);
    if (width > 0) node.setAspectRatio(width / height);
    if (style.flexWrap === 'wrap') node.setFlexWrap(yoga.WRAP_WRAP);
    if (/absolute|fixed/.test(style.position)) node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE);
    if (isScrolling(style)) node.setOverflow(yoga.OVERFLOW_SCROLL);
    else if (style.overflow === 'hidden') node.setOverflow(yoga.OVERFLOW_HIDDEN);
  }

  const desk = document.createElement('div');
  desk.style.cssText = 'position: absolute; left: -20000px; width: 10000px; visibility: hidden';
  document.body.append(desk);

  /**
   * Answers Yoga's question how large a text is within a width: measures a copy outside of the text's
   * parents.
   */
  function measureText(element) {
    const copy = desk.appendChild(element.cloneNode(true));
    copy.style.cssText += `; position: absolute !important; flex: none !important; transform: none !important;
      width: max-content !important; height: auto !important; min-width: 0 !important; min-height: 0 !important;
      max-height: none !important; margin: 0 !important; border: 0 !important; padding: 0 !important`;
    return (width, mode) => {
      const most = mode === yoga.MEASURE_MODE_UNDEFINED ? 'none' : `${Math.max(0, width) + 0.02}px`;
      copy.style.setProperty('max-width', most, 'important');
      const box = copy.getBoundingClientRect();
      return { width: Math.ceil(box.width * devicePixelRatio) / devicePixelRatio, height: box.height };
    };
  }

  /** React's numbers for two types of node in its tree. */
  const [PORTAL, OFFSCREEN] = [4, 22];
  const pixels = (element, name) => Number.parseFloat(getComputedStyle(element)[name]) || 0;
  const isElement = fiber => typeof fiber.type === 'string';
  const elementOf = fiber => (!fiber || isElement(fiber) ? fiber : elementOf(fiber.child));
  const childrenOf = fiber => (fiber ? [fiber, ...childrenOf(fiber.sibling)] : []);
  const kindOf = fiber => ['View', 'Text', 'TextInput'].find(kind => kind === fiber.type?.displayName);
  const hasView = fiber => childrenOf(fiber.child).some(child => kindOf(child) || hasView(child));
  const stylesOf = style => (Array.isArray(style) ? style.flatMap(stylesOf) : style ? [style] : []);
  const nameOf = type => type && (type.displayName || type.name || nameOf(type.render ?? type.type));

  /** On a phone a text inside another one is part of its lines, without edges of its own. */
  const ignoredIn = fiber =>
    childrenOf(fiber.child).flatMap(child => {
      if (kindOf(child) === 'View') return [];
      const style = kindOf(child) ? Object.assign({}, ...stylesOf(child.memoizedProps.style)) : {};
      const own = Object.keys(style).filter(
        name => style[name] && /^(margin|padding)(Left|Right|Horizontal)?$/.test(name),
      );
      return [...own, ...ignoredIn(child)];
    });

  function add(parent, view) {
    const node = yoga.Node.create(config);
    const added = { style: {}, ...view, parent, node, children: [] };
    parent?.node.insertChild(node, parent.children.length);
    parent?.children.push(added);
    return added;
  }
  /** The app and each overlay, all as large as the phone's window. */
  const windows = [];
  const addWindow = () => windows[windows.push(add(null, {})) - 1];

  /** Builds Yoga's tree from React's. */
  function read(fiber, parent) {
    if (fiber.tag === OFFSCREEN && fiber.memoizedState) return;
    // On the web only, a Modal adds an unstyled view around its content.
    const isFrame = !parent.parent && !fiber.memoizedProps?.style;
    const kind = isFrame ? undefined : kindOf(fiber);
    const host = (kind || isElement(fiber)) && elementOf(fiber);
    const element = host?.stateNode;
    if (kind && element) {
      const styles = stylesOf(fiber.memoizedProps.style);
      const view = add(parent, { kind, fiber, element, styles, style: Object.assign({}, ...styles) });
      setStyle(view.node, view.style);
      if (kind === 'View') for (const child of childrenOf(host.child)) read(child, view);
      if (kind === 'Text') view.node.setMeasureFunc(measureText(element));
      if (kind === 'TextInput') {
        const padding = pixels(element, 'paddingTop') + pixels(element, 'paddingBottom');
        view.node.setMeasureFunc(() => ({ width: 100, height: element.clientHeight - padding }));
      }
    } else if (!element || hasView(fiber)) {
      const place = fiber.tag === PORTAL ? addWindow() : parent;
      for (const child of childrenOf(fiber.child)) read(child, place);
    } else if (element.checkVisibility() && !/absolute|fixed/.test(getComputedStyle(element).position)) {
      const { node } = add(parent, {});
      node.setWidth(pixels(element, 'width'));
      node.setHeight(pixels(element, 'height'));
      for (const edge of ['Left', 'Top', 'Right', 'Bottom']) {
        node.setMargin(constant('edge', edge), pixels(element, `margin${edge}`));
      }
    }
  }

  /** Components of React Native and its libraries, which don't help to find a view. */
  const LIBRARY =
    /^.{0,2}$|^(View|Text|Pressable|ScrollView|Animated|Touchable|Cell|Virtualized|FlatList|SafeArea|Screen|Maybe|Static|Scene)|Context$|Provider$/;

  /** The components around a view, from the inside out. */
  function componentsOf(fiber) {
    if (!fiber.return) return [];
    const name = isElement(fiber.return) ? '' : nameOf(fiber.return.type);
    return name && !LIBRARY.test(name) ? [name, ...componentsOf(fiber.return)] : componentsOf(fiber.return);
  }

  /** Where an element lies in the one around it, without transforms. */
  function placeIn(outer, element) {
    if (!outer?.contains(element)) return {};
    if (element === outer) return { left: 0, top: 0 };
    const { offsetLeft, offsetTop, offsetParent } = element;
    const { left, top } = placeIn(outer, offsetParent);
    return {
      left: left + offsetLeft + offsetParent?.clientLeft,
      top: top + offsetTop + offsetParent?.clientTop,
    };
  }

  const faults = [];
  const print = ({ width, height }) => `${Math.round(width)} × ${Math.round(height)}`;
  const printPlace = ({ left, top }) => `${Math.round(left)}, ${Math.round(top)}`;
  const areTouching = (one, other) =>
    one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;
  const NONE = { width: 0, height: 0 };

  /** Returns by how much a view differs, so that its parent isn't reported for the same difference. */
  function check({ node, kind, fiber, element, styles, style, parent, children }, clip) {
    if (!kind || !element.checkVisibility({ visibilityProperty: true, opacityProperty: true })) return NONE;
    const box = element.getBoundingClientRect();
    if (clip && !areTouching(box, clip)) return NONE;

    const innerClip = isScrolling(style) ? null : style.overflow === 'hidden' ? box : clip;
    const inner = children.map(child => check(child, innerClip));
    const phone = {
      width: node.getComputedWidth(),
      height: node.getComputedHeight(),
      left: node.getComputedLeft(),
      top: node.getComputedTop(),
    };
    const browser = {
      width: pixels(element, 'width'),
      height: pixels(element, 'height'),
      ...placeIn(parent.element, element),
    };
    const by = side => Math.abs(phone[side] - browser[side]);
    const isOwn = side => by(side) - inner.reduce((sum, child) => sum + child[side], 0) > 2;
    // In a long list small differences add up.
    const isMoved =
      style.position !== 'sticky' && ['left', 'top'].some(side => by(side) > 2 + phone[side] / 100);
    const lost = Object.keys(style).filter(key => style[key] === undefined && styles.some(part => part[key]));
    const ignored = kind === 'Text' ? ignoredIn(fiber) : [];
    const isInRow = kind === 'Text' && parent.style.flexDirection === 'row';
    const out = isInRow ? node.getComputedLeft() + phone.width - parent.node.getComputedWidth() : 0;
    const says = [
      (isOwn('width') || isOwn('height')) && `is ${print(phone)} on a phone, ${print(browser)} in a browser`,
      isMoved && `lies at ${printPlace(phone)} on a phone, ${printPlace(browser)} in a browser`,
      lost.length && `loses its ${lost.join(' and ')} to a later undefined`,
      ignored.length && `has a text in it whose ${ignored.join(' and ')} a phone ignores`,
      out > 2 && `sticks out of its row by ${Math.round(out)}`,
      kind === 'View' && [...element.childNodes].some(child => child.nodeName === '#text') && 'has bare text',
    ].filter(Boolean);

    if (says.length) {
      const { testID } = fiber.memoizedProps;
      const text = element.textContent.slice(0, 40);
      const name = [kind, testID && `#${testID}`, text && `"${text}"`].filter(Boolean).join(' ');
      const place = componentsOf(fiber).slice(0, 4).join(' < ');
      faults.push(`${name} ${says.join(', ')}: ${place} ${JSON.stringify(style)}`);
    }
    return { width: by('width'), height: by('height') };
  }

  const entryOf = element => Object.keys(element).find(key => key.startsWith('__reactContainer$'));
  const root = [...document.querySelectorAll('*')].find(entryOf);
  read(root[entryOf(root)].stateNode.current, addWindow());
  for (const { node, children } of windows) {
    node.setWidth(innerWidth);
    node.setHeight(innerHeight);
    node.calculateLayout(innerWidth, innerHeight, yoga.DIRECTION_LTR);
    for (const child of children) check(child);
  }
  desk.remove();
  return faults;
}

const YOGA = '/node_modules/yoga-layout/dist/';

/** Waits until the page has loaded and its texts no longer change; not for ever, as some always do. */
async function settle(page) {
  const loaders = page.getByRole('progressbar').filter({ visible: true });
  let before = '';
  for (let tries = 0; tries < 25; tries++) {
    const now = (await loaders.count()) ? '' : await page.locator('body').innerText();
    if (now && now === before) return;
    before = now;
    await page.waitForTimeout(700);
  }
}

/** The views that a phone lays out differently from the browser, a line for each. */
export async function findLayoutFaults(page) {
  await page.route(`**${YOGA}**`, (route, request) =>
    route.fulfill({ path: `.${new URL(request.url()).pathname}` }),
  );
  const find = () => page.evaluate(compare, `${YOGA}src/load.js`);

  await settle(page);
  const before = await find();
  if (!before.length) return [];
  // Measured twice, as a moving view has another size a moment later.
  await page.waitForTimeout(1000);
  const now = await find();
  return [...new Set(now)].filter(fault => before.includes(fault));
}
