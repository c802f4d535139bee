import { type RefObject, useState } from 'react';
import { Choice } from './Choice';
import { type Sent, useSent } from './useSent';

type Props = { frame: RefObject<HTMLIFrameElement | null>; onStartAfresh: () => void };

const SOURCES = { all: 'All', host: 'Host', analytics: 'Analytics' };
const time = new Intl.DateTimeFormat('en-GB', { timeStyle: 'medium' });

/** What the app told its host and the analytics collector, newest first. */
export function SentList({ frame, onStartAfresh }: Props) {
  const [source, setSource] = useState<keyof typeof SOURCES>('all');
  const sent = useSent(frame);
  const shown = sent.filter(one => source === 'all' || one.source === source);

  return (
    <section className="sent" aria-label="What the app sent">
      <div className="bar">
        <Choice label="Sent" value={source} options={SOURCES} onChoose={setSource} />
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
