import { useEffect, useMemo, useRef, useState } from 'react';

/**
 * What is shown for a while, one thing at a time: a newer one takes its place and has its full time. It goes in two
 * steps, `hide` and, when it has moved out, `remove`.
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
