import type { ReactNode } from 'react';

/** A browser looks after its keyboard itself. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => children;
