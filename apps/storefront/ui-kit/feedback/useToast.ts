import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useContext } from 'react';
import type { ViewProps } from 'react-native';

export const TOAST_DURATION = 2500;

/** The style and view props of a toast, and its accessory. */
export type ToastProps = ViewProps & { accessoryLeft?: ReactNode };

export type ShowToast = (text: string, duration?: number, properties?: ToastProps) => void;
type HideToast = () => void;

export const ToastContext = createContext<readonly [ShowToast, HideToast] | null>(null);

export function useToast(): readonly [ShowToast, HideToast] {
  const toast = useContext(ToastContext);
  if (!toast) throw new Error('Missing toast context');
  return toast;
}
