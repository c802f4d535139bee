import { useState } from 'react';

/** Whether the login sheet is open. */
export function useLoginFlow() {
  const [showLoginFlow, setShowLoginFlow] = useState(false);
  return { showLoginFlow, setShowLoginFlow };
}
