import { getHomePageLoadEventName } from '@storefront/navigation/loadEvents';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { startPerfMarker } from '@storefront/shell/performance';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { ViewableItemsContextProvider } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { useState } from 'react';
import { DorivHomeContent } from './components/DorivHomeContent';
import { DorivHomeScreenPlaceHolder } from './components/DorivHomeScreenPlaceHolder';
import { DorivUnlocked } from './components/DorivUnlocked';
import { OnboardingStories } from './components/OnboardingStories';
import { ActiveOrderTooltipProvider } from './data/ActiveOrderTooltipContext';
import { SearchHomeContextProvider } from './data/SearchHomeContext';
import { useOnboardingStoriesContext } from './OnboardingStoriesContext';

/** The Explore tab. State that must survive a reload of the feed is kept around it. */
export function DorivHomeScreen() {
  useState(() => startPerfMarker(getHomePageLoadEventName()));
  const stories = useOnboardingStoriesContext();

  return (
    <>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <ViewableItemsContextProvider>
        <SearchHomeContextProvider>
          <ActiveOrderTooltipProvider>
            <KivoHomeScreenTooltipWrapper />
          </ActiveOrderTooltipProvider>
        </SearchHomeContextProvider>
      </ViewableItemsContextProvider>
      {stories.isOpen && <OnboardingStories onClose={stories.close} />}
    </>
  );
}

function KivoHomeScreenTooltipWrapper() {
  const unlocked = useGetConfigInfo()?.dorivUnlocked;
  return (
    <ResetErrorBoundary>
      <AsyncComponent fallback={<DorivHomeScreenPlaceHolder />}>
        <DorivHomeContent />
      </AsyncComponent>
      {unlocked?.enabled && <DorivUnlocked storeName={unlocked.storeName ?? ''} />}
    </ResetErrorBoundary>
  );
}
