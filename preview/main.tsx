import './palette.css';
import { settings, storePage } from './settings';

document.documentElement.dataset.theme = settings.theme;

const wide = matchMedia('(min-width: 900px)');
const isAlone =
  window.parent !== window ||
  storePage ||
  settings.app === 'gallery' ||
  new URLSearchParams(location.search).get('panel') === 'none';

if (!isAlone) wide.addEventListener('change', () => location.reload());

if (storePage) import('./openStorePage').then(({ openStorePage }) => openStorePage());
// A wide window shows the panel, with this page inside its phone.
else if (wide.matches && !isAlone) import('./panel/openPanel').then(({ openPanel }) => openPanel());
else import('./openPhone').then(({ openPhone }) => openPhone());
