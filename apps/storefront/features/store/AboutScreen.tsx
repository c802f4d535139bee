import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useScrollToTop } from '@react-navigation/native';
import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import { lazyScreen } from '@storefront/navigation/lazyScreen';
import type { StoreTabs } from '@storefront/navigation/routes';
import { StateContextContainer } from '@storefront/ui-kit/focus/StateContextContainer';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { AboutView } from './about/AboutView';
import { ScrollContext } from './components/ScrollContext';
import { StoreDeleteErrorSnackbarProvider } from './StoreDeleteErrorSnackbarProvider';
import { useStoreVisit } from './useStoreVisit';

type Props = BottomTabScreenProps<StoreTabs, 'About' | 'Shop'>;

const AlternateFront = lazyScreen(() => import('./alternate-front/AlternateFront'), 'AlternateFront');

/** A store's About tab. Under the Shop tab's route it shows the store's alternate front. */
export function AboutScreen({ route }: Props) {
  const { value } = useTheme();
  const isDesktop = useIsDesktop();
  const list = useRef<ScrollViewInstance>(null);
  const tooltip = useStoreVisit(route.params?.path);
  useScrollToTop(list);

  if (route.name === 'Shop') {
    return (
      <StateContextContainer>
        <AlternateFront tooltip={tooltip} />
        <StoreDeleteErrorSnackbarProvider />
      </StateContextContainer>
    );
  }
  return (
    <StateContextContainer>
      <ScrollContext value={list}>
        <IOScrollView
          ref={list}
          bounces={false}
          scrollEventThrottle={16}
          onScroll={tooltip.onDismissTooltip}
          style={{
            backgroundColor: value[isPlatform('web') ? 'color-background-secondary' : 'color-basic-5'],
          }}
          contentContainerStyle={styles.page}
        >
          <Container disableGutters={!isDesktop} style={[styles.page, isDesktop && styles.large]}>
            <AboutView />
          </Container>
        </IOScrollView>
        <StoreDeleteErrorSnackbarProvider />
      </ScrollContext>
    </StateContextContainer>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  large: { paddingVertical: 16 },
});
