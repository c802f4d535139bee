import type { GallerySection } from './GalleryEntry';

type Section = { title: string; load: () => Promise<GallerySection> };

/** Each section is loaded when it is opened, so that it doesn't slow the others. */
export const SECTIONS: Record<string, Section> = {
  foundation: { title: 'Foundation', load: () => import('./foundation') },
  design: { title: 'Design', load: () => import('./design') },
  controls: { title: 'Controls', load: () => import('./controls') },
  kit: { title: 'Kit', load: () => import('./kit') },
  'kit-media': { title: 'Kit media', load: () => import('./kitMedia') },
  'kit-widgets': { title: 'Kit widgets', load: () => import('./kitWidgets') },
  'kit-upload': { title: 'Kit upload', load: () => import('./kitUpload') },
  login: { title: 'Login', load: () => import('./login') },
  home: { title: 'Home', load: () => import('./home') },
  'home-shell': { title: 'Home shell', load: () => import('./homeShell') },
  'home-widgets': { title: 'Home widgets', load: () => import('./homeWidgets') },
  store: { title: 'Store', load: () => import('./store') },
  'fervola-media': { title: 'Fervola media', load: () => import('./fervolaMedia') },
  'fervola-offers': { title: 'Fervola offers', load: () => import('./fervolaOffers') },
  'fervola-library': { title: 'Fervola library', load: () => import('./fervolaLibrary') },
  fervola: { title: 'Fervola', load: () => import('./fervola') },
};
