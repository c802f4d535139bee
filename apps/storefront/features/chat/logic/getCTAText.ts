/** The label of the button that buys an offered product; the price follows. */
export const getCTAText = (productType: string | undefined, price: number | undefined) =>
  `${productType === 'APPOINTMENT' ? 'Book Now' : 'Buy Now'}${price ? ' - ' : ''}`;
