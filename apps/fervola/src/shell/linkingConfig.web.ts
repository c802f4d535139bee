/** A browser's address belongs to the page that shows the app, and the navigator would write its own into it. */
export const getLinkingConfig = () => undefined;
