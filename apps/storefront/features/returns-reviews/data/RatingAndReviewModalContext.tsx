import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type Rated = {
  orderId: string;
  storeId: string;
  orderKey: string /** Stars to begin with. */;
  ratingCount: number;
};

type Modal = Rated & {
  canOpen: boolean;
  /** What is left out is emptied; without an order the dialog stays shut. */
  handler: (request: { canOpen: boolean } & Partial<Rated>) => void;
};

const SHUT = { canOpen: false, orderId: '', storeId: '', orderKey: '', ratingCount: 0 };

const RatingAndReviewModalContext = createContext<Modal>({ ...SHUT, handler: () => {} });

/** The one dialog in which a wide web page rates an order. */
export const useReviewAndRatingHandler = () => use(RatingAndReviewModalContext);

export function RatingAndReviewModalContextProvider({ children }: { children: ReactNode }) {
  const [rated, setRated] = useState(SHUT);
  const modal = useMemo(
    (): Modal => ({
      ...rated,
      handler: ({ canOpen, orderId = '', storeId = '', orderKey = '', ratingCount = 0 }) =>
        setRated({ canOpen: canOpen && orderId !== '', orderId, storeId, orderKey, ratingCount }),
    }),
    [rated],
  );
  return <RatingAndReviewModalContext value={modal}>{children}</RatingAndReviewModalContext>;
}
