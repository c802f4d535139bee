import { type RefObject, useState } from 'react';
import { type Sent, type Source, useSent } from './useSent';

type Props = { frame: RefObject<HTMLIFrameElement | null>; onStartAfresh: () => void };

const SOURCES: Record<Source, string> = { host: 'Host', analytics: 'Analytics', timings: 'Timings' };
const MOST_SHOWN = 200;
const time = new Intl.DateTimeFormat('en-GB', { timeStyle: 'medium' });

/** The app's calls to its host and its events for the collector, newest first. */
export function SentList({ frame, onStartAfresh }: Props) {
  const [wanted, setWanted] = useState({ host: true, analytics: true, timings: false });
  const shown = useSent(frame)
    .filter(({ source }) => wanted[source])
    .slice(0, MOST_SHOWN);

  return (
    <section className="sent" aria-label="What the app sent">
      <div className="bar">
        <fieldset>
          <legend>Sent</legend>
          {(Object.entries(SOURCES) as [Source, string][]).map(([source, text]) => (
            <label key={source}>
              <input
                type="checkbox"
                checked={wanted[source]}
                onChange={() => setWanted({ ...wanted, [source]: !wanted[source] })}
              />
              {text}
            </label>
          ))}
        </fieldset>
        <button type="button" onClick={onStartAfresh} title="Forget what was stored and changed">
          Start afresh
        </button>
      </div>
      <div className="list">
        {shown.map(one => (
          <SentRow key={one.id} {...one} />
        ))}
        {!shown.length && <p>Nothing yet. Calls to the host and analytics events appear here.</p>}
      </div>
    </section>
  );
}

function SentRow({ source, at, name, summary, details }: Sent) {
  return (
    <details>
      <summary>
        <span className="name" data-source={source}>
          {name}
        </span>
        <time>{time.format(at)}</time>
        <span className="summary">{summary}</span>
      </summary>
      <pre>{JSON.stringify(details, null, 2)}</pre>
    </details>
  );
}
