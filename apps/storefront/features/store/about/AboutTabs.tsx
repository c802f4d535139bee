import { Tab } from '@storefront/design/overlays/Tab';
import { TabPanel } from '@storefront/design/overlays/TabPanel';
import { TabView } from '@storefront/design/overlays/TabView';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { ErrorView } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import type { ComponentProps } from 'react';
import { useStoreInfo } from '../data/StoreContext';
import type { StoreInstagramData } from '../data/useStoreInstagram';
import { Overview } from './Overview';
import { ShopImages } from './ShopImages';

type Props = {
  selected: readonly [index: number, setIndex: (index: number) => void];
  instagramData?: StoreInstagramData;
  /** Why the photos couldn't be loaded. */
  failure?: ComponentProps<typeof ErrorView>;
};

/** The tabs of the About page: the store's details and its photos. */
export function AboutTabs({ selected: [index, setIndex], instagramData, failure }: Props) {
  const isOpen = useStoreInfo().enabled !== false;
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  const photos = instagramData?.media.data;
  const images = failure ? (
    <ErrorView {...failure} applyInset={false} />
  ) : (
    <ShopImages
      photos={photos}
      handleName={instagramData?.user.userName}
      followersCount={instagramData?.user.followersCount}
    />
  );

  if (isNew) return isOpen && images;
  return (
    <TabView index={isOpen ? index : 0} onIndexChange={setIndex}>
      <Tab title="Overview" />
      {isOpen && <Tab title={`Photos (${photos?.length ?? 0})`} />}
      <TabPanel>
        <Overview />
      </TabPanel>
      {isOpen && <TabPanel>{images}</TabPanel>}
    </TabView>
  );
}
