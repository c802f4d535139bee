import { Portal } from '@storefront/design/Portal';
import { type ReactNode, useMemo } from 'react';
import { Toast } from './Toast';
import { useShownForAWhile } from './useShownForAWhile';
import { type ShowToast, TOAST_DURATION, ToastContext, type ToastProps } from './useToast';

type Props = { children: ReactNode };

/** Shows one toast at a time, above all screens. */
export function ToastProvider({ children }: Props) {
  const [shown, { show, hide, remove }] = useShownForAWhile<{ text: string; properties?: ToastProps }>();

  const toast = useMemo(() => {
    const showToast: ShowToast = (text, duration = TOAST_DURATION, properties) =>
      duration > 0 ? show({ text, properties }, duration) : remove();
    return [showToast, hide] as const;
  }, [show, hide, remove]);

  return (
    <ToastContext.Provider value={toast}>
      {children}
      {shown && (
        <Portal>
          <Toast {...shown} onGone={remove} />
        </Portal>
      )}
    </ToastContext.Provider>
  );
}
