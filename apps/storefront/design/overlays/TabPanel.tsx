import type { ReactNode } from 'react';

/** What stands under a tab; the view around it decides when. */
export const TabPanel = ({ children }: { children?: ReactNode }) => children;
