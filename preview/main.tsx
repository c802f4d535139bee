import './palette.css';
import { settings, storePage } from './settings';

document.documentElement.dataset.theme = settings.theme;

const isWide = matchMedia('(min-width: 900px)').matches;
const isInPhone = window.parent !== window;
const isAlone = settings.app === 'gallery' || new URLSearchParams(location.search).get('panel') === 'none';

if (storePage) import('./openStorePage').then(({ openStorePage }) => openStorePage());
// A wide window shows the panel, with this page inside its phone.
else if (isWide && !isInPhone && !isAlone) import('./panel/openPanel').then(({ openPanel }) => openPanel());
else import('./openPhone').then(({ openPhone }) => openPhone());
