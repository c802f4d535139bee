import type { NavigationProp } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { Color } from '@storefront/design/theme/colorOf';
import type { StoreTabs } from '@storefront/navigation/routes';
import { useDorivNavigationBack } from '@storefront/navigation/useDorivNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { type ComponentProps, useEffect } from 'react';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { IconContainer } from '../../IconContainer';
import { TEST_IDS_SF } from '../../testIds';

type Props = Pick<ComponentProps<typeof IconContainer>, 'style'> & {
  /** The navigation of the screen below the header. */
  navigation: NavigationProp<StoreTabs>;
  color?: Color;
};

const EVENT = { category: SF_ANALYTICS_EVENT_NAMES.BACK };

/** The button that leaves the store; hidden when there is nowhere to go back to. */
export function BackButton({ navigation, color, style }: Props) {
  const [isInRoot, leaveStore] = useDorivNavigationBack();
  const isShown = isInRoot || navigation.canGoBack();
  useEffect(() => {
    if (isShown) Analytics.impressionEvent(EVENT);
  }, [isShown]);
  if (!isShown) return null;

  const goBack = () => {
    Analytics.clickEvent(EVENT);
    if (isInRoot) leaveStore();
    else navigation.goBack();
  };
  return (
    <IconContainer accessibilityLabel="Back" testID={TEST_IDS_SF.BACK} onPress={goBack} style={style}>
      <SvgIcon icon="ArrowLeft" width={20} height={20} color={color} />
    </IconContainer>
  );
}
