import { createRef } from 'react';
import type { ViewStyle } from 'react-native';

export type ToastType = 'info' | 'warning' | 'success' | 'error';
export type ToastHandle = { start: (message: string, type?: ToastType, position?: ViewStyle) => void };

/** The one toast of the app, once it is mounted. */
export const toastRef = createRef<ToastHandle>();

export function showToast(message: string, type: ToastType = 'warning', position?: ViewStyle) {
  toastRef.current?.start(message, type, position);
}
