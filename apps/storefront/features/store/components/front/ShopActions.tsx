import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { IconContainer } from '../../IconContainer';
import { TEST_IDS_SF } from '../../testIds';
import { useFollowUnfollowStore } from '../../useFollowUnfollowStore';
import { useShare } from '../../useShare';

type Props = { isStoreEnabled: boolean; style?: StyleProp<ViewStyle> };

const { LOVE_STORE_CTA, SHARE_STORE_CTA } = SF_ANALYTICS_EVENT_NAMES;

/** Buttons to follow and share the store in view; guests can only share. */
export function ShopActions({ isStoreEnabled, style }: Props) {
  const { value } = useTheme();
  const { name } = useStoreInfo();
  const share = useShare();
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore();
  if (!isStoreEnabled) return null;

  const event = (category: string) => ({ category, context: `isFollowed: ${following}` });
  const reportSeen = (isInView: boolean) => {
    if (!isInView) return;
    Analytics.impressionEvent(event(SHARE_STORE_CTA));
    if (canFollow && !loading) Analytics.impressionEvent(event(LOVE_STORE_CTA));
  };
  const pressHeart = () => {
    Analytics.clickEvent(event(LOVE_STORE_CTA));
    trigger();
  };
  const pressShare = () => {
    Analytics.clickEvent(event(SHARE_STORE_CTA));
    share(isPlatform('web') ? {} : { description: `Explore ${name}'s offerings here:` });
  };

  return (
    <InView onChange={reportSeen} style={[styles.row, style]}>
      {canFollow &&
        (loading ? (
          <View style={styles.loader}>
            <ThreeDotsLoader color="color-primary" />
          </View>
        ) : (
          <IconContainer
            accessibilityLabel="HeartFilled"
            role="switch"
            aria-checked={following}
            testID={following ? TEST_IDS_SF.FOLLOWED : TEST_IDS_SF.FOLLOW_CTA}
            onPress={pressHeart}
            style={{ backgroundColor: value[following ? 'color-primary-25' : 'color-basic-5'] }}
          >
            <SvgIcon
              icon={following ? 'HeartFilled' : 'Heart'}
              color={following ? 'color-primary' : 'color-basic-45'}
              width={ICON_SIZE}
              height={ICON_SIZE}
            />
          </IconContainer>
        ))}
      <IconContainer
        accessibilityLabel="Share"
        testID={TEST_IDS_SF.SHARE_CTA}
        onPress={pressShare}
        style={{ backgroundColor: value['color-primary-25'] }}
      >
        <SvgIcon icon="Share" color="color-primary" width={ICON_SIZE} height={ICON_SIZE} />
      </IconContainer>
    </InView>
  );
}

const ICON_SIZE = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4 },
  loader: { width: 48, height: 40, paddingLeft: 8, alignItems: 'center', justifyContent: 'center' },
});
