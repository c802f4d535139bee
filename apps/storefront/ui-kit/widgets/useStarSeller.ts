import { useMemo } from 'react';

type Badge = { badgeType?: string };

export const useStarSeller = (badges?: readonly Badge[] | null) =>
  useMemo(() => badges?.some(badge => badge?.badgeType === 'STAR_SELLER') ?? false, [badges]);
