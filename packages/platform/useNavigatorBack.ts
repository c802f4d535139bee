type Navigator = { isReady(): boolean; canGoBack(): boolean; goBack(): void };

/** On a phone the navigation container itself goes back when the back key is pressed. */
export function useNavigatorBack(_navigator: Navigator) {}
