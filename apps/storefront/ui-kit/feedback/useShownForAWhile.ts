import { useEffect, useMemo, useRef, useState } from 'react';

/**
 * State for content that shows for a limited time, one at a time: a new one replaces the last, and starts its
 * own time. It goes in two steps: `hide` starts its exit, and `remove` follows when that has ended.
 */
export function useShownForAWhile<Content extends object>() {
  const [shown, setShown] = useState<(Content & { leaving: boolean }) | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      clearTimeout(timer.current);
    };
  }, []);

  const actions = useMemo(() => {
    const hide = () => {
      clearTimeout(timer.current);
      setShown(current => current && { ...current, leaving: true });
    };
    const remove = () => {
      clearTimeout(timer.current);
      setShown(null);
    };
    const show = (content: Content, duration: number) => {
      if (isGone.current) return;
      clearTimeout(timer.current);
      setShown({ ...content, leaving: false });
      timer.current = setTimeout(hide, duration);
    };
    return { show, hide, remove };
  }, []);

  return [shown, actions] as const;
}
