/** Does nothing, as the phone treats a keyboard's Escape as its back key. */
export function useEscapeKey(_onEscape: () => void, _isActive = true) {}
