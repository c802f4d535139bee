// A simulated phone: React Native's native side, without a screen.

/** Prepares the engine for the bundle. Returns the function that opens a root once the bundle has run. */
globalThis.preparePhone = ({ later, never, now, ask, log, commit }) => {
  const SCREEN = { width: 390, height: 844 };
  const PLACE = { latitude: 12.9719, longitude: 77.6412, areaName: 'Indiranagar', city: 'Bengaluru' };

  function nothing() {}
  /** A native module; methods that aren't given do nothing. */
  const native = (known = {}) => {
    const all = { getConstants: () => ({}), addListener: () => ({ remove: nothing }), ...known };
    return new Proxy(all, { get: (_, name) => (name in all || name === 'then' ? all[name] : nothing) });
  };
  const constants = values => native({ getConstants: () => values });
  // The engine's own promise, as the bundle installs another one.
  const soon = Promise.resolve.bind(Promise);

  const tell = (error, isFatal) => {
    log(`${isFatal ? 'thrown' : 'logged'}: ${error?.stack ?? error}`);
    return true;
  };
  const run = (callback, ...args) => {
    try {
      return callback(...args);
    } catch (error) {
      tell(error, true);
    }
  };
  const after = (callback, delay = 0, ...args) => later(() => run(callback, ...args), delay);

  const callables = {};
  const call = (name, method, ...args) => {
    if (typeof callables[name] === 'function') callables[name] = callables[name]();
    return callables[name][method](...args);
  };

  Object.assign(globalThis, {
    global: globalThis,
    setTimeout: after,
    clearTimeout: never,
    setInterval: (callback, delay) => {
      const interval = {};
      const next = () => {
        interval.id = after(next, delay);
        callback();
      };
      interval.id = after(next, delay);
      return interval;
    },
    clearInterval: interval => never(interval?.id),
    requestAnimationFrame: callback => after(() => callback(now()), 16),
    cancelAnimationFrame: never,
    nativePerformanceNow: now,
    nativeLoggingHook: nothing,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => {
      callables[name] = module;
    },
    // Also called for `console.error`.
    RN$handleException: tell,
    __nativeComponentRegistry__hasComponent: () => true,
  });

  const schedule = (priority, callback) => {
    const task = { callback };
    const work = () => {
      task.callback = task.callback?.(false);
      if (typeof task.callback === 'function') after(work);
    };
    // Idle work runs after the rest.
    after(work, priority === 5 ? 50 : 0);
    return task;
  };
  const cancel = task => {
    task.callback = null;
  };
  globalThis.nativeRuntimeScheduler = native({
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: schedule,
    unstable_cancelCallback: cancel,
    unstable_now: now,
    unstable_getCurrentPriorityLevel: () => 3,
  });

  /**
   * A rough layout, as lists and measured views only need some positions to continue. Returns the view's
   * height.
   */
  const layOut = (view, x, y, space) => {
    const { name, props, children } = view;
    const isRow = props.flexDirection === 'row';
    const width = typeof props.width === 'number' ? props.width : space;
    let content = 0;
    let left = 0;
    children.forEach(child => {
      const height = layOut(child, left, isRow ? 0 : content, width);
      if (isRow) left += child.place.width;
      if (child.props.position !== 'absolute') content = isRow ? Math.max(content, height) : content + height;
    });
    if (name === 'RCTText') content = 20;
    if (name === 'RCTScrollView') content = SCREEN.height;
    const height = typeof props.height === 'number' ? props.height : content;
    view.place = { x, y, width, height };
    return height;
  };

  const textOf = ({ props, children }) => props.text ?? children.map(textOf).join(' ');
  const isAllPressable = ({ props, children }) =>
    props.onClick || (children.length > 0 && children.every(isAllPressable));
  const blamed = new Set();
  /** Reports what Android does with touches otherwise than a browser, once for each view. */
  const checkTouches = (view, isInButton) => {
    const fault =
      view.name === 'RCTText' && view.props.pointerEvents
        ? 'takes touches, as Android ignores the `pointerEvents` of texts: they belong to a View around it'
        : isInButton &&
          /ScrollView$/.test(view.name) &&
          view.props.scrollEnabled !== false &&
          !isAllPressable(view) &&
          'hardly scrolls, as a pressable around it takes its touches';
    if (!fault || blamed.has(view.tag)) return;
    blamed.add(view.tag);
    log(`"${textOf(view).slice(0, 60)}" ${fault}`);
  };

  let dispatch = nothing;
  const told = {};
  /** Reports the views' positions, and collects their texts, and what a press on each text or label meets. */
  const look = (view, texts, pressed, around) => {
    const { tag, handle, props, children, place } = view;
    checkTouches(view, Boolean(around));
    const button = props.onClick ? handle : around;
    if (props.text) texts.push(props.text);
    for (const name of [props.text, props.accessibilityLabel, props.testID]) if (name) pressed[name] = button;
    const key = JSON.stringify(place);
    if (props.onLayout && told[tag] !== key) {
      told[tag] = key;
      after(() => dispatch(handle, 'topLayout', { layout: place, target: tag }));
    }
    for (const child of children) look(child, texts, pressed, button);
  };
  const clone = (view, children, props) => ({ ...view, children, props: { ...view.props, ...props } });

  globalThis.nativeFabricUIManager = native({
    createNode: (tag, name, _root, props, handle) => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: view => clone(view, view.children),
    cloneNodeWithNewChildren: view => clone(view, []),
    cloneNodeWithNewProps: (view, props) => clone(view, view.children, props),
    cloneNodeWithNewChildrenAndProps: (view, props) => clone(view, [], props),
    createChildSet: () => [],
    appendChild: (view, child) => {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (set, child) => set.push(child),
    completeRoot: (rootTag, children) => {
      const at = now();
      const texts = [];
      const screen = { props: {}, children };
      layOut(screen, 0, 0, SCREEN.width);
      const pressed = {};
      look(screen, texts, pressed);
      commit({ rootTag, at, texts, press: name => run(dispatch, pressed[name], 'topClick', {}) });
    },
    registerEventHandler: handler => {
      dispatch = handler;
    },
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 1 << 30,
    unstable_getCurrentEventPriority: () => 16,
  });
  const boundsOf = ({ place }) => (place ? [place.x, place.y, place.width, place.height] : [0, 0, 0, 0]);
  const measure = (view, callback) => after(callback, 0, ...boundsOf(view), 0, 0);

  const sendRequest = (method, url, id, headers, { string: body }, responseType) => {
    // Other parts of a request, such as times and ids, differ between runs.
    const key = `${method} ${url.split('?')[0]} ${/"operationName":"\w+"/.exec(body)}`;
    ask({ method, url, headers, body, key }, ({ status, type, text }) => {
      const emit = (event, ...values) => run(call, 'RCTDeviceEventEmitter', 'emit', event, [id, ...values]);
      // `fetch` reads answers as blobs; here a blob's id is its text.
      const blob = { blobId: text, offset: 0, size: text.length, type };
      emit('didReceiveNetworkResponse', status, { 'content-type': type }, url);
      emit('didReceiveNetworkData', responseType === 'blob' ? blob : text);
      emit('didCompleteNetworkResponse', null, false);
    });
  };

  const dimensions = { ...SCREEN, scale: 3, fontScale: 1 };
  const insets = { top: 24, left: 0, right: 0, bottom: 0 };
  const nativeModules = {
    PlatformConstants: constants({ Version: 35, Release: '15' }),
    DeviceInfo: constants({ Dimensions: { window: dimensions, screen: dimensions } }),
    AppState: constants({ initialAppState: 'active' }),
    Appearance: native({ getColorScheme: () => 'light' }),
    NativeMicrotasksCxx: { queueMicrotask: callback => void soon().then(() => run(callback)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: callback => schedule(5, () => void callback({ timeRemaining: () => 50 })),
      cancelIdleCallback: cancel,
    },
    NativePerformanceCxx: native({ now }),
    NativeDOMCxx: native({ getBoundingClientRect: boundsOf, measure, measureInWindow: measure }),
    Networking: native({ sendRequest }),
    FileReaderModule: native({
      readAsText: ({ blobId }) => soon(blobId),
      readAsDataURL: ({ blobId }) => soon(`data:;base64,${btoa(unescape(encodeURIComponent(blobId)))}`),
    }),
    ImageLoader: native({ prefetchImage: () => soon(true), getSize: () => soon([100, 100]) }),
    // Android's own default: white, as most pages are.
    StatusBarManager: native({
      setStyle: style => style === 'default' && log('no colour is set for the symbols of the status bar'),
    }),
    IntentAndroid: native({ getInitialURL: () => soon(null), canOpenURL: () => soon(true) }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...SCREEN } } }),
    RNCAsyncStorage: native({
      multiGet: (keys, callback) =>
        after(() =>
          callback(
            null,
            keys.map(key => [key, null]),
          ),
        ),
      multiSet: (_pairs, callback) => after(callback),
      multiRemove: (_keys, callback) => after(callback),
    }),

    // The picker stays open.
    RNCDatePicker: native({ open: () => new Promise(nothing) }),

    // The host's own module.
    BrenzoRNModule: native({ getAllUpiIntentAppsInstalledOnDevice: () => soon([]) }),
    MervanYelvoModule: native({
      fetchCurrentLocation: callback => after(callback, 0, PLACE),
      getUserGpsLocation: callback =>
        after(callback, 0, { gpsLat: PLACE.latitude, gpsLong: PLACE.longitude }),
      isNetworkAvailable: () => soon(true),
      enableFervolaLiteMode: () => soon(false),
      getConnectionQuality: () => soon('good'),
    }),
  };
  // Modules that only need to exist.
  const others = `AccessibilityInfo BlobModule DeviceEventManager ExceptionsManager I18nManager KeyboardObserver
    NativeAnimatedModule NativeReactNativeFeatureFlagsCxx SoundManager SourceCode UIManager
    RNCMaterialDatePicker RNCMaterialTimePicker RNCTimePicker RNCWebViewModule RNGestureHandlerModule
    RNMapsAirModule RNSModule RNSVGRenderableModule RNSVGSvgViewModule WebSocketModule`;
  for (const name of others.split(/\s+/)) nativeModules[name] = native();
  const find = name => nativeModules[name] ?? null;
  globalThis.__turboModuleProxy = find;
  globalThis.nativeModuleProxy = new Proxy({}, { get: (_, name) => find(name) });

  // Expo's modules, and the base class of its libraries.
  function shared() {}
  for (const name of ['removeListener', 'emit', 'release', 'play', 'pause']) shared.prototype[name] = nothing;
  shared.prototype.addListener = () => ({ remove: nothing });
  globalThis.expo = {
    EventEmitter: shared,
    NativeModule: shared,
    SharedObject: shared,
    SharedRef: shared,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: {
      ExpoLocation: native({
        requestForegroundPermissionsAsync: () => soon({ granted: true, status: 'granted' }),
        hasServicesEnabledAsync: () => soon(true),
        getCurrentPositionAsync: () => soon({ coords: PLACE }),
      }),
      ExpoSecureStore: native(),
      ExpoVideo: native({ VideoPlayer: shared }),
      ExponentConstants: {},
    },
  };

  return (root, initialProps, rootTag = 1) =>
    run(call, 'AppRegistry', 'runApplication', root, { rootTag, initialProps, fabric: true });
};
