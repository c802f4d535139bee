import { LinearGradient } from '@platform/LinearGradient';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { ANALYTIC_CONSTANTS } from '../../events';
import { ConcentricCircle } from './ConcentricCircle';

const COPIES = {
  STICKY_TITLE: 'Found this website interesting? Save & access it later on the Brenzo App',
  SAVE: 'Save',
};

/** As shares of the bar's size. */
const GRADIENT_LOCATIONS_START = { x: 0, y: 0 };
const GRADIENT_LOCATIONS_END = { x: 1, y: 0 };

type Props = { onClick: () => void; onLayout?: (event: LayoutChangeEvent) => void };

/** Asks guests on a store's web page to save the store. */
export function StickyBarSaveKivo({ onClick, onLayout }: Props) {
  const { value } = useTheme();
  const storeId = useStoreInfo(false)?.storeId;
  const isShown = useShowStickyBarSaveDoriv();

  useOnMount(() =>
    Analytics.impressionEvent({
      category: ANALYTIC_CONSTANTS.SAVE_WEBSITE_CTA,
      context: { storeId },
    }),
  );

  if (!isShown) return null;
  return (
    <LinearGradient
      colors={[value['color-primary-25'], value['color-basic-0']]}
      start={GRADIENT_LOCATIONS_START}
      end={GRADIENT_LOCATIONS_END}
      onLayout={onLayout}
      style={styles.bar}
    >
      <ConcentricCircle icon="BookmarkFilled" iconSize={10} />
      <Text category="b3" weight="bold" color="color-basic-100" style={styles.title}>
        {COPIES.STICKY_TITLE}
      </Text>
      <Button
        size="small"
        disableElevation
        onPress={onClick}
        style={[styles.save, { borderColor: value['color-primary-50'] }]}
      >
        {COPIES.SAVE}
      </Button>
    </LinearGradient>
  );
}

/** Whether to ask a guest on a store's web page to save the store. */
function useShowStickyBarSaveDoriv() {
  const isMobileWeb = useIsMobileWeb();
  const signedIn = useSignedIn();
  const variant = useStoreInfo(false)?.userMetadata?.userExperiments?.saveLaterXpVariant;
  return isMobileWeb && !signedIn && variant === 'stickAtTop';
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  title: { flexShrink: 1 },
  save: { borderRadius: 16, borderWidth: 1 },
});
