import { DeactivateContextOnBlur } from '@platform/DeactivateContextOnBlur';
import type { ReactNode } from 'react';
import { ChatStateContext } from './ChatStateContext';

/** Keeps a screen that is out of sight from being drawn again with each change of the chat. */
export const ChatContextContainer = ({ children }: { children: ReactNode }) => (
  <DeactivateContextOnBlur Context={ChatStateContext}>{children}</DeactivateContextOnBlur>
);
