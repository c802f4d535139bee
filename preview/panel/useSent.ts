import { type RefObject, useEffect, useState } from 'react';
import type { HostCall } from '../host/calls';
import { type AnalyticsEvent, readEvents } from '../services';

export type Sent = {
  id: string;
  source: 'host' | 'analytics';
  at: number;
  name: string;
  summary: string;
  details: unknown;
};

const MOST_SHOWN = 200;

/** Looks every second at what the app in the frame has sent by now. */
export function useSent(frame: RefObject<HTMLIFrameElement | null>): Sent[] {
  const [sent, setSent] = useState<Sent[]>([]);

  useEffect(() => {
    const look = async () => {
      const calls = frame.current?.contentWindow?.preview?.calls() ?? [];
      const events = await readEvents().catch(() => []);
      const all = [...calls.map(fromCall), ...events.map(fromEvent)].sort((a, b) => b.at - a.at);
      setSent(all.slice(0, MOST_SHOWN));
    };
    look();
    const timer = setInterval(look, 1000);
    return () => clearInterval(timer);
  }, [frame]);

  return sent;
}

const fromCall = ({ id, time, module, name, args }: HostCall): Sent => ({
  id: `host-${time}-${id}`,
  source: 'host',
  at: time,
  name,
  summary: args.map(brief).join(' · '),
  details: { module, args },
});

const fromEvent = (event: AnalyticsEvent, index: number, events: AnalyticsEvent[]): Sent => ({
  id: `analytics-${events.length - index}`,
  source: 'analytics',
  at: Number(event.timestamp) || 0,
  name: String(event.action ?? event.eventName),
  summary: [event.screen, event.category, event.label].filter(text => text && text !== '-').join(' · '),
  details: event,
});

const brief = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
