import { Portal } from '@storefront/design/Portal';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Toast } from './Toast';
import { TOAST_DURATION, ToastContext, type ToastProps } from './useToast';

type Props = { children: ReactNode };
type Shown = { text: string; properties?: ToastProps; leaving: boolean };

/** Shows one toast at a time, above every screen. */
export function ToastProvider({ children }: Props) {
  const [shown, setShown] = useState<Shown | null>(null);
  const mounted = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const toast = useMemo(() => {
    const hideToast = () => {
      clearTimeout(timer.current);
      setShown(current => current && { ...current, leaving: true });
    };
    const showToast = (text: string, duration = TOAST_DURATION, properties?: ToastProps) => {
      if (!mounted.current) return;
      clearTimeout(timer.current);
      if (duration <= 0) return setShown(null);
      setShown({ text, properties, leaving: false });
      timer.current = setTimeout(hideToast, duration);
    };
    return [showToast, hideToast] as const;
  }, []);

  return (
    <ToastContext.Provider value={toast}>
      {children}
      {shown && (
        <Portal>
          <Toast {...shown} onGone={() => setShown(null)} />
        </Portal>
      )}
    </ToastContext.Provider>
  );
}
