import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import { useChatStoreUnreadCount } from '@storefront/features/chat/data/useChatStoreUnreadCount';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { COMMON_COPIES } from '@storefront/shell/constants/common';
import { TimeBasedTooltipComponent } from '@storefront/ui-kit/overlays/TimeBasedTooltipComponent';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTA_ANALYTICS_EVENT_MAP, SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { IconContainer } from '../../IconContainer';
import { TEST_IDS_SF } from '../../testIds';
import { useShare } from '../../useShare';
import { COPIES } from './copies';

type Props = {
  storeId: string;
  isStoreEnabled: boolean;
  /** The icons' colour. */
  color?: Color;
  /** The style of each icon's background. */
  containerStyle?: ComponentProps<typeof IconContainer>['style'];
  canShowChatIcon?: boolean;
  canShowChatIconText?: boolean;
  canShowShareIcon?: boolean;
  canShowAccountIcon?: boolean;
  isTooltipVisible?: boolean;
};

const clickOf = (action: string) =>
  Analytics.clickEvent({ category: SF_ANALYTICS_EVENT_NAMES.HEADER_CTA(action) });

/** The buttons in the header of a store's pages. */
export function HeaderRight({
  storeId,
  isStoreEnabled,
  color,
  containerStyle,
  canShowChatIcon,
  canShowChatIconText,
  canShowShareIcon,
  canShowAccountIcon,
  isTooltipVisible,
}: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const signedIn = useSignedIn();
  const share = useShare();

  useOnMount(() => {
    const { account, search } = CTA_ANALYTICS_EVENT_MAP;
    if (canShowAccountIcon) Analytics.impressionEvent({ category: account, label: storeId });
    Analytics.impressionEvent({ category: search, label: storeId });
  });
  if (!isStoreEnabled) return null;

  const openChat = () => {
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.CONTACT, {
      content_category: META_PIXEL_CONTENT_CATEGORY.CHAT,
    });
    navigation.navigate('ChatConversation', { storeId });
    clickOf('chat');
  };
  const openSearch = () => {
    Analytics.clickEvent({ category: CTA_ANALYTICS_EVENT_MAP.search, label: storeId });
    navigation.navigate('StoreCatalogSearch');
    clickOf('search');
  };
  const shareStore = () => {
    share();
    clickOf('share-store');
  };
  const openAccount = () => {
    Analytics.clickEvent({ category: CTA_ANALYTICS_EVENT_MAP.account, label: storeId });
    if (!signedIn) return navigation.navigate('Auth', { screen: 'Login' });
    navigation.navigate('Home', { screen: 'MyAccount' });
    clickOf('account');
  };

  const look = { color, style: containerStyle };
  return (
    <View style={styles.row} testID="sf-header-right">
      {canShowChatIcon && (
        <ChatAction
          {...look}
          storeId={storeId}
          showText={canShowChatIconText}
          isTooltipVisible={isTooltipVisible}
          onPress={openChat}
        />
      )}
      <Action
        {...look}
        icon="Magnifier"
        label="Search"
        testID={TEST_IDS_SF.SEARCH_CTA}
        onPress={openSearch}
      />
      {canShowShareIcon && (
        <Action {...look} icon="Share" label="Share" testID={TEST_IDS_SF.SHARE_CTA} onPress={shareStore} />
      )}
      {canShowAccountIcon && (
        <Action
          {...look}
          icon="AccountFilled"
          label="Account"
          testID={TEST_IDS_SF.MY_ACCOUNT}
          onPress={openAccount}
        />
      )}
    </View>
  );
}

type ActionProps = Pick<ComponentProps<typeof IconContainer>, 'style'> & {
  color?: Color;
  onPress: () => void;
};

const Action = ({
  icon,
  label,
  color,
  ...rest
}: ActionProps & { icon: IconName; label: string; testID: string }) => (
  <IconContainer accessibilityLabel={label} {...rest}>
    <SvgIcon icon={icon} color={color} width={20} height={20} />
  </IconContainer>
);

type ChatActionProps = ActionProps & { storeId: string; showText?: boolean; isTooltipVisible?: boolean };

function ChatAction({ storeId, showText, isTooltipVisible, color, style, onPress }: ChatActionProps) {
  const unread = useChatStoreUnreadCount(storeId);
  return (
    <TimeBasedTooltipComponent
      isTooltipVisible={isTooltipVisible}
      placement="BOTTOM_END"
      analytics={{ category: CTA_ANALYTICS_EVENT_MAP.chat, label: storeId }}
      tooltipContentTitle={COPIES.TOOLTIP_TITLE}
      tooltipContentDescription={COPIES.TOOLTIP_DESCRIPTION}
      tooltipStyle={styles.tip}
      tooltipContentClickHandler={onPress}
      pointerOffset={30}
      icon
    >
      <IconContainer accessibilityLabel="Chat" onPress={onPress} style={[style, showText && styles.wide]}>
        <View style={styles.chat} testID={TEST_IDS_SF.CHAT_CTA}>
          <SvgIcon icon="Chat" color={color} width={20} height={20} />
          {showText && (
            <Text weight="medium" color="color-basic-0">
              {COMMON_COPIES.CHAT}
            </Text>
          )}
        </View>
        <Badge count={unread} />
      </IconContainer>
    </TimeBasedTooltipComponent>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: 'auto', marginRight: 12 },
  tip: { width: 250 },
  wide: { width: 86 },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
