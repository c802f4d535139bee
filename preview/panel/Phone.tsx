import { type RefObject, useState } from 'react';

type Props = { address: string; ref: RefObject<HTMLIFrameElement | null> };

/** The app in a frame, so that its window has a phone's size. */
export function Phone({ address, ref }: Props) {
  const [isInBackground, setInBackground] = useState(false);
  const preview = () => ref.current?.contentWindow?.preview;

  const toggleBackground = () => {
    if (isInBackground) preview()?.foreground();
    else preview()?.background();
    setInBackground(!isInBackground);
  };

  return (
    <section className="stage" aria-label="Phone">
      <div className="phone" data-in-background={isInBackground}>
        <iframe ref={ref} title="App" src={address} />
        <nav>
          <button type="button" aria-label="Back" title="Back" onClick={() => preview()?.back()}>
            <svg viewBox="0 0 24 24" aria-hidden="true">
              <path d="M15 5.5 8 12l7 6.5" />
            </svg>
          </button>
          <button
            type="button"
            aria-label={isInBackground ? 'Return to the app' : 'Home'}
            title={isInBackground ? 'Return to the app' : 'Home'}
            onClick={toggleBackground}
          >
            <svg viewBox="0 0 24 24" aria-hidden="true">
              <circle cx="12" cy="12" r="6.5" />
            </svg>
          </button>
        </nav>
      </div>
    </section>
  );
}
