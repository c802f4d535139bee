export const APP = 'dovezuzavozo://';

export const widget = <Data>(type: string, data: Data) => ({ __typename: type, type, data });

export const link = (to: string, text?: string) => ({ link: `${APP}${to}`, text, type: 'DEEPLINK' });

const absolute = (value: number) => ({ value, type: 'TYPE_ABSOLUTE', reference: null });

export const points = (width: number, height: number) => ({
  width: absolute(width),
  height: absolute(height),
});

/** Width and height as shares of the window's width. */
export const ofWidth = (width: number, height: number) => ({
  width: { value: width, type: 'TYPE_RELATIVE', reference: 'RELATIVE_DIMENSION_REFERENCE_CONTAINER_WIDTH' },
  height: { value: height, type: 'TYPE_RELATIVE', reference: 'RELATIVE_DIMENSION_REFERENCE_WIDTH' },
});

export const heading = (title: string, more: object = {}) => ({
  title,
  headerStyling: { titleFontName: 'header_H5', titleStyle: {}, showSeparator: false },
  ...more,
});

/** With commas as in India. */
export const grouped = (amount: number) => amount.toLocaleString('en-IN', { maximumFractionDigits: 2 });
export const rupees = (amount: number) => `₹${grouped(amount)}`;
