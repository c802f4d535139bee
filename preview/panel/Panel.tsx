import { useRef, useState } from 'react';
import { SHOPPERS } from '../../services/seeds/shoppers.ts';
import { PLACES } from '../host/places';
import { type Network, resetWorld, setNetwork } from '../services';
import { readSettings } from '../settings';
import { Choice } from './Choice';
import { LINKS } from './links';
import './panel.css';
import { Phone } from './Phone';
import { SentList } from './SentList';
import { useNetwork } from './useNetwork';

const SHOPPER_NAMES = {
  ...Object.fromEntries(SHOPPERS.map(({ id, name }) => [id, name])),
  guest: 'A guest',
  none: 'Nobody: no host, login code 123456',
};
const PLACE_NAMES = Object.fromEntries(PLACES.map(({ id, areaName, city }) => [id, `${areaName}, ${city}`]));
const NETWORKS: Record<Network, string> = { normal: 'Normal', slow: 'Slow', failing: 'Failing', off: 'Off' };

/** A phone with the app and, beside it, everything that the host decides. */
export function Panel() {
  // The address contains all choices, so that it can be shared and reloaded.
  const [search, setSearch] = useState(location.search);
  const [starts, setStarts] = useState(0);
  const [network, chooseNetwork] = useNetwork();
  const frame = useRef<HTMLIFrameElement>(null);
  const settings = readSettings(search);
  const user = new URLSearchParams(search).get('user') ?? settings.shopper?.id ?? 'guest';

  const choose = (choices: Record<string, string>) => {
    const query = new URLSearchParams(search);
    for (const [name, value] of Object.entries(choices)) {
      if (value) query.set(name, value);
      else query.delete(name);
    }
    history.replaceState(null, '', `?${query}`);
    setSearch(`?${query}`);
    setStarts(starts + 1);
  };

  const chooseShopper = (id: string) => {
    // Without a host, the app would go on as the last shopper.
    localStorage.removeItem('@doriv_sessionDetails');
    choose({ user: id });
  };

  const startAfresh = async () => {
    await resetWorld();
    await setNetwork(network);
    localStorage.clear();
    setStarts(starts + 1);
  };

  return (
    <div className="preview">
      <Phone key={starts} ref={frame} address={search || '?'} />
      <main className="panel">
        <header>
          <h1>Doriv and Fervola</h1>
          <a href="?app=gallery">Gallery</a>
          <p>The phone runs the app; this side plays its host.</p>
        </header>

        <div className="choices">
          <Choice
            label="App"
            value={settings.app}
            options={{ storefront: 'Doriv', fervola: 'Fervola' }}
            onChoose={app => {
              // Fervola has no login of its own.
              choose({ app, url: '', user: app === 'fervola' && user === 'none' ? 'guest' : user });
            }}
          />
          <label>
            <span>Signed in</span>
            <select value={user} onChange={event => chooseShopper(event.target.value)}>
              {Object.entries(SHOPPER_NAMES).map(([id, name]) => (
                <option key={id} value={id} disabled={id === 'none' && settings.app === 'fervola'}>
                  {name}
                </option>
              ))}
            </select>
          </label>
          <label>
            <span>Place</span>
            <select value={settings.place.id} onChange={event => choose({ place: event.target.value })}>
              {Object.entries(PLACE_NAMES).map(([id, name]) => (
                <option key={id} value={id}>
                  {name}
                </option>
              ))}
            </select>
          </label>
          <form
            key={settings.app}
            onSubmit={event => {
              event.preventDefault();
              choose({ url: String(new FormData(event.currentTarget).get('url')) });
            }}
          >
            <label>
              <span>Link</span>
              <input
                name="url"
                list="links"
                defaultValue={settings.url}
                placeholder={LINKS[settings.app][0]}
                spellCheck={false}
                autoComplete="off"
              />
            </label>
            <datalist id="links">
              {LINKS[settings.app].map(link => (
                <option key={link} value={link} />
              ))}
            </datalist>
            <button type="submit">Open</button>
          </form>
          <Choice label="Network" value={network} options={NETWORKS} onChoose={chooseNetwork} />
        </div>

        <SentList frame={frame} onStartAfresh={startAfresh} />
      </main>
    </div>
  );
}
