import { type RefObject, useEffect, useState } from 'react';
import type { HostCall } from '../host/calls';
import { type AnalyticsEvent, readEvents } from '../services';

/** The source of an entry. Timings are separate, as there are so many of them. */
export type Source = 'host' | 'analytics' | 'timings';

export type Sent = {
  id: string;
  source: Source;
  at: number;
  name: string;
  summary: string;
  details: unknown;
};

/** Reads every second what the app in the frame has sent. */
export function useSent(frame: RefObject<HTMLIFrameElement | null>): Sent[] {
  const [sent, setSent] = useState<Sent[]>([]);

  useEffect(() => {
    const look = async () => {
      const calls = frame.current?.contentWindow?.preview?.calls() ?? [];
      const events = await readEvents().catch(() => []);
      setSent([...calls.map(fromCall), ...events.map(fromEvent)].sort((a, b) => b.at - a.at));
    };
    look();
    const timer = setInterval(look, 1000);
    return () => clearInterval(timer);
  }, [frame]);

  return sent;
}

const fromCall = ({ id, time, module, name, args }: HostCall): Sent => ({
  id: `host-${time}-${id}`,
  source: /PerfMonitor|Trace$/.test(name) ? 'timings' : 'host',
  at: time,
  name,
  summary: args.map(brief).join(' · '),
  details: { module, args },
});

const fromEvent = (event: AnalyticsEvent, index: number, events: AnalyticsEvent[]): Sent => ({
  id: `analytics-${events.length - index}`,
  source: event.category === 'metrics' ? 'timings' : 'analytics',
  at: Number(event.timestamp) || 0,
  name: String(event.action ?? event.eventName),
  summary: [event.screen, event.category, event.label].filter(text => text && text !== '-').join(' · '),
  details: event,
});

const brief = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
