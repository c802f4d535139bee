// Parts that several samples share.

/** The local media service draws these paths; without it the tiles keep their placeholder. */
const folder = 'v1712000000/fervola';
export const dishPicture = (dish: string, seed: string) => `${folder}/dishes/${dish}/${seed}.jpg`;
export const bannerPicture = (name: string) => `${folder}/banners/${name}.jpg`;
export const iconPicture = (name: string) => `${folder}/icons/${name}.png`;
export const YELVO_LOGO = 'v1655812518/mervan_assets/Yelvo_logo.png';

export const link = (path: string, text: string | null = null) => ({
  link: `dovezuzavozo://${path}`,
  text,
  type: 'DEEPLINK',
});

const ABSOLUTE = 'TYPE_ABSOLUTE';
const RELATIVE = 'TYPE_RELATIVE';

export const points = (width: number, height: number) => ({
  width: { value: width, type: ABSOLUTE, reference: null },
  height: { value: height, type: ABSOLUTE, reference: null },
});

/** As wide as the window; `share` is the height as a part of the width. */
export const acrossWindow = (share: number) => ({
  width: {
    value: 1,
    type: RELATIVE,
    reference: 'RELATIVE_DIMENSION_REFERENCE_CONTAINER_WIDTH',
  },
  height: { value: share, type: RELATIVE, reference: 'RELATIVE_DIMENSION_REFERENCE_WIDTH' },
});

export const offer = (header: string | null, text: string | null = '', logo: string | null = '') => ({
  header,
  offerLogo: { text, logo },
});

/** An offer that also applies to members. */
export const memberOffer = (header: string) => offer(header, 'WITH', 'YELVO');

export const photo = (dish: string, id: string) => ({
  type: 'IMAGE',
  id: `${id}-ambience-a`,
  url: dishPicture(dish, id),
  placeholder: null,
});
