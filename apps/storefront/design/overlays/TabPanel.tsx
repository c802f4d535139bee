import type { ReactNode } from 'react';

/** The content of a tab; the view around it decides when it shows. */
export const TabPanel = ({ children }: { children?: ReactNode }) => children;
