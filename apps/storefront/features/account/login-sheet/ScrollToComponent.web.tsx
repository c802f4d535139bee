import { type ComponentProps, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import type { ScrollToComponent as Native } from './ScrollToComponent';

export function ScrollToComponent({ scrollToElement }: ComponentProps<typeof Native>) {
  const end = useRef<HostInstance>(null);

  useEffect(() => {
    if (!scrollToElement) return;
    (end.current as unknown as HTMLElement | null)?.scrollIntoView({ block: 'end', behavior: 'smooth' });
  }, [scrollToElement]);

  return <View ref={end} />;
}
