import { isNavigationReadyVariable } from '@fervola/graphql/clientState';
import { createListeners } from '@platform/createListeners';
import { type Screen, useScreen } from '@platform/useIsInFront';
import { type RefCallback, useCallback, useLayoutEffect, useState } from 'react';
import { AppGlobals } from './AppGlobals';
import { bottomSheetRef } from './bottomSheet';
import { navigationRef } from './navigationRef';
import { toastRef } from './toast';

type SharedRef<Value = unknown> = { current: Value | null };

type Own = { refs: Map<SharedRef, unknown>; globals: Partial<typeof AppGlobals> };

/**
 * The host may open the app above itself, and ends an older opening only once a newer one stands. What the
 * process has only once belongs to the newest, and goes back to the one below when that ends.
 */
const openings = new Map<Screen, Own>();
const { subscribe, tell } = createListeners();

const START = { initDeeplink: '', isSplashRemoved: false };
const SHARED_REFS: SharedRef[] = [navigationRef, toastRef, bottomSheetRef];

const inFront = () => [...openings.keys()].at(-1);

function change(act: () => void) {
  const before = inFront();
  const own = before && openings.get(before);
  act();
  const next = inFront();
  if (next === before) return;

  const { initDeeplink, currentDeeplink, currentScreen, previousScreen, isNativeNavigated } = AppGlobals;
  if (own) own.globals = { initDeeplink, currentDeeplink, currentScreen, previousScreen, isNativeNavigated };
  const { refs, globals } = (next && openings.get(next)) ?? { globals: START };
  Object.assign(AppGlobals, globals);
  for (const ref of SHARED_REFS) ref.current = refs?.get(ref) ?? null;
  isNavigationReadyVariable(navigationRef.isReady());
  tell();
}

/** Counts an opening of the app from its start to its end; the screen around all of its own screens. */
export function useOpening(): Screen {
  const [opening] = useState<Screen>(() => {
    const created = { isInFront: () => inFront() === created, follow: subscribe };
    return created;
  });

  useLayoutEffect(() => {
    change(() => openings.set(opening, { refs: new Map(), globals: START }));
    return () => change(() => openings.delete(opening));
  }, [opening]);

  return opening;
}

/** Lets a component fill a ref of the whole process, which holds it while its opening is in front. */
export function useSharedRef<Value>(ref: SharedRef<Value>): RefCallback<Value> {
  const opening = useScreen();
  return useCallback(
    value => {
      openings.get(opening)?.refs.set(ref, value);
      if (opening.isInFront()) ref.current = value;
    },
    [opening, ref],
  );
}
