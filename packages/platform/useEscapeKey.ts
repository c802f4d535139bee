/** The phone turns a keyboard's Escape into its back key. */
export function useEscapeKey(_onEscape: () => void, _isActive = true) {}
