import { StateContextContainer } from '@storefront/shell/app-state/StateContextContainer';
import { ResetErrorBoundary } from '@storefront/shell/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { AsyncComponent } from '@storefront/ui-kit/loaders/AsyncComponent';
import { ViewableItemsContextProvider } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { useLayoutEffect, useState } from 'react';
import { ActiveOrderTooltipProvider } from './ActiveOrderTooltipContext';
import { DorivHomeContent } from './components/DorivHomeContent';
import { OnboardingStories } from './components/OnboardingStories';
import { NO_HEADER } from './logic/headerOptions';
import { useOnboardingStoriesContext } from './OnboardingStoriesContext';
import { getHomePageLoadEventName, startPerfMarker } from './perfMarkers';
import { SearchHomeContextProvider } from './SearchHomeContext';
import { useHomeNavigation } from './useHomeNavigation';

/** The Explore tab: all that must outlive a reload of the feed stands around it. */
export function DorivHomeScreen() {
  useState(() => startPerfMarker(getHomePageLoadEventName()));
  const stories = useOnboardingStoriesContext();

  return (
    <StateContextContainer>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <ViewableItemsContextProvider>
        <SearchHomeContextProvider>
          <ActiveOrderTooltipProvider>
            <ResetErrorBoundary>
              <KivoHomeScreenTooltipWrapper />
            </ResetErrorBoundary>
          </ActiveOrderTooltipProvider>
        </SearchHomeContextProvider>
      </ViewableItemsContextProvider>
      {stories.isOpen && <OnboardingStories onClose={stories.close} />}
    </StateContextContainer>
  );
}

function KivoHomeScreenTooltipWrapper() {
  const navigation = useHomeNavigation();
  useLayoutEffect(() => navigation.setOptions(NO_HEADER), [navigation]);

  return (
    <AsyncComponent>
      <DorivHomeContent />
    </AsyncComponent>
  );
}
