import './palette.css';
import { settings } from './settings';

document.documentElement.dataset.theme = settings.theme;

const isWide = matchMedia('(min-width: 900px)').matches;
const isInPhone = window.parent !== window;
const isAlone = settings.app === 'gallery' || new URLSearchParams(location.search).get('panel') === 'none';

// A wide window shows the panel with this same page in its phone.
if (isWide && !isInPhone && !isAlone) import('./panel/openPanel').then(({ openPanel }) => openPanel());
else import('./openPhone').then(({ openPhone }) => openPhone());
