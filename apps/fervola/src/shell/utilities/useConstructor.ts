import { useState } from 'react';

/** Runs `fn` once, during the component's first render. */
export function useConstructor(fn: () => void) {
  useState(fn);
}
