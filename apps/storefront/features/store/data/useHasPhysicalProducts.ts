import { useGetProducts } from './useGetProducts';

/** Whether the store in view has anything to deliver. */
export const useHasPhysicalProducts = () =>
  useGetProducts().some(({ productType }) => productType === 'PHYSICAL');
