import type { ReactNode } from 'react';

/** A browser handles its keyboard itself. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => children;
