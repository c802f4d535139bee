import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { HOME_AVATAR_ICON } from '@storefront/shell/constants/mediaIds';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { COPIES } from '../../copies';
import { HOME_EVENTS } from '../../events';
import { useAccountChip } from '../useAccountChip';

type Props = {
  /** Draws the chip for the masthead, on white. */
  showLottie?: boolean;
};

const reportSeen = (isInView: boolean) => {
  if (!isInView) return;
  Analytics.impressionEvent({ category: HOME_EVENTS.ACCOUNT });
  Analytics.impressionEvent({ category: HOME_EVENTS.SEARCH_BAR });
};

/** The shopper's initial, which opens the account; for a guest, the button to log in. */
export const MastheadAccount = memo(function MastheadAccount({ showLottie = false }: Props) {
  const { value } = useTheme();
  const { initial, press } = useAccountChip();
  const ground = value[showLottie ? 'color-basic-0' : 'primary_Sub'];

  return (
    <InView onChange={reportSeen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={initial ? COPIES.ACCOUNT : COPIES.LOG_IN}
        hitSlop={12}
        onPress={press}
        style={({ pressed }) => [
          styles.chip,
          { borderColor: value['color-basic-alpha-5'], backgroundColor: ground },
          pressed && styles.pressed,
        ]}
      >
        {initial ? (
          <Text category="body_B1_Bold" weight="bold" color="primary">
            {initial}
          </Text>
        ) : (
          <CdnImage {...HOME_AVATAR_ICON} style={styles.avatar} />
        )}
      </Pressable>
    </InView>
  );
});

const styles = StyleSheet.create({
  chip: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  avatar: { borderRadius: 14 },
});
