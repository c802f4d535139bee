import { Component, Fragment, type ReactNode, useEffect, useState } from 'react';
import { settings } from '../settings';
import type { GalleryEntry, GallerySection } from './GalleryEntry';
import './gallery.css';
import { SECTIONS } from './sections';

const query = new URLSearchParams(location.search);
const wanted = query.get('entry');

/** The page's address with some parameters changed. */
function address(changes: Record<string, string | null>) {
  const next = new URLSearchParams(query);
  for (const [name, value] of Object.entries(changes)) {
    if (value) next.set(name, value);
    else next.delete(name);
  }
  return `?${next}`;
}

/**
 * `?app=gallery` opens the first section, `&section=…` another one, `&entry=…` a single entry, `&theme=dark`
 * the dark theme.
 */
export function Gallery() {
  const name = query.get('section') ?? Object.keys(SECTIONS)[0] ?? '';
  const [section, setSection] = useState<GallerySection | null>(null);

  useEffect(() => {
    SECTIONS[name]?.load().then(setSection);
  }, [name]);

  const Frame = section?.Frame ?? Fragment;
  const entries = section?.ENTRIES.filter(({ id }) => !wanted || id === wanted) ?? [];
  const otherTheme = settings.theme === 'dark' ? 'light' : 'dark';

  return (
    <div className="gallery">
      <nav>
        <a href="/">Preview</a>
        {Object.entries(SECTIONS).map(([id, { title }]) => (
          <a
            key={id}
            href={address({ section: id, entry: null })}
            aria-current={id === name ? 'page' : undefined}
          >
            {title}
          </a>
        ))}
        <a href={address({ theme: otherTheme })}>{otherTheme === 'dark' ? 'Dark' : 'Light'}</a>
      </nav>
      <main>
        {entries.map(entry => (
          <Shown key={entry.id} entry={entry} Frame={Frame} />
        ))}
        {section && !entries.length && <p>Nothing to show here yet.</p>}
      </main>
    </div>
  );
}

type ShownProps = { entry: GalleryEntry; Frame: NonNullable<GallerySection['Frame']> };

function Shown({ entry: { id, title, Component: Entry }, Frame }: ShownProps) {
  return (
    <section data-testid={`gallery-${id}`} aria-label={title}>
      <h2>
        <a href={address({ entry: wanted ? null : id })} title={wanted ? 'Show all' : 'Show alone'}>
          {title}
        </a>
      </h2>
      <Guard>
        <Frame>
          <Entry />
        </Frame>
      </Guard>
    </section>
  );
}

/** A broken entry shows its error in its own place. */
class Guard extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override render() {
    return this.state.error ? <p role="alert">{String(this.state.error)}</p> : this.props.children;
  }
}
