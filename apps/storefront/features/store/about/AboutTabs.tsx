import { type RouteProp, useRoute } from '@react-navigation/native';
import { Tab } from '@storefront/design/overlays/Tab';
import { TabPanel } from '@storefront/design/overlays/TabPanel';
import { TabView } from '@storefront/design/overlays/TabView';
import type { StoreTabs } from '@storefront/navigation/routes';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { useState } from 'react';
import { useStoreInfo } from '../data/StoreContext';
import type { StoreInstagramData } from '../data/useStoreInstagram';
import { Overview } from './Overview';
import { ShopImages } from './ShopImages';

const TABS = ['overview', 'photos'];

/** What there is to know of the store, and to see. */
export function AboutTabs({ instagramData }: { instagramData?: StoreInstagramData }) {
  const isOpen = useStoreInfo().enabled !== false;
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  const [index, setIndex] = useAskedTab();
  const photos = instagramData?.media.data;
  const images = isOpen && (
    <ShopImages
      photos={photos}
      handleName={instagramData?.user.userName}
      followersCount={instagramData?.user.followersCount}
    />
  );

  if (isNew) return images;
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

/** The tab that the last link to this page asked for, until the shopper chooses another. */
function useAskedTab() {
  const { params } = useRoute<RouteProp<StoreTabs, 'About'>>();
  const asked = TABS.indexOf(params?.defaultTab ?? '');
  const [index, setIndex] = useState(Math.max(asked, 0));
  const [known, setKnown] = useState(params);
  if (params !== known) {
    setKnown(params);
    if (asked >= 0) setIndex(asked);
  }
  return [index, setIndex] as const;
}
