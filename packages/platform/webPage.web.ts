import { platformOS } from './platformOS';
import type { WebPage } from './webPage';

const page: WebPage = {
  get address() {
    return window.location.href;
  },
  load(address) {
    // Assigning the same address, or one with only another "#", loads nothing.
    if (address === window.location.href) window.location.reload();
    else window.location.assign(address);
  },
  download(address) {
    const link = Object.assign(document.createElement('a'), { href: address, download: 'file' });
    document.body.append(link);
    link.click();
    link.remove();
  },
  onHidden(listener) {
    const tell = () => document.visibilityState === 'hidden' && listener();
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
  onStoredElsewhere(key, listener) {
    window.addEventListener('storage', event => event.key === key && listener(event.newValue));
  },
};

export const webPage = platformOS === 'web' ? page : null;
