type Props = {
  /** Scrolls the component into view each time that this turns true. */
  scrollToElement: boolean;
};

/** Marks the end of a sheet that a browser's keyboard may cover; a phone makes room by itself. */
export const ScrollToComponent = (_props: Props) => null;
