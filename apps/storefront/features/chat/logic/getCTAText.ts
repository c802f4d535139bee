/** Of the button that buys what a seller offers; the price follows. */
export const getCTAText = (productType: string | undefined, price: number | undefined) =>
  `${productType === 'APPOINTMENT' ? 'Book Now' : 'Buy Now'}${price ? ' - ' : ''}`;
