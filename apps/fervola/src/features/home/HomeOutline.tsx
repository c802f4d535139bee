import { HomeFooterLoader } from './components/feed/HomeFooterLoader';

/** The home before there is anything of it. */
export const HomeOutline = () => (
  <HomeFooterLoader homeBaseLoading homeListingLoading={false} endDataFetch={false} />
);
