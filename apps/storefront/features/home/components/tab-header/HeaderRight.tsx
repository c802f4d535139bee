import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { HOME_AVATAR_ICON } from '@storefront/shell/constants/mediaIds';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Pressable, StyleSheet, View } from 'react-native';
import { HEADER_CHIP_HEIGHT } from '../../constants';
import { COPIES } from '../../copies';
import { HOME_EVENTS } from '../../events';
import { useAccountChip } from '../useAccountChip';

const reportSeen = (isInView: boolean) => {
  if (isInView) Analytics.impressionEvent({ category: HOME_EVENTS.ACCOUNT });
};

/** The chip that opens the account; for a guest, the login. */
export function HeaderRight() {
  const { value } = useTheme();
  const { initial, press } = useAccountChip();

  return (
    <InView onChange={reportSeen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={initial ? COPIES.ACCOUNT : COPIES.LOG_IN}
        hitSlop={8}
        onPress={press}
        style={({ pressed }) => [
          styles.chip,
          {
            borderColor: value['color-basic-15'],
            backgroundColor: value[pressed ? 'color-basic-5' : 'color-basic-0'],
          },
        ]}
      >
        {initial ? (
          <View style={[styles.avatar, styles.centred, { backgroundColor: value.primary_Sub }]}>
            <Text category="b2" weight="bold" color="primary">
              {initial}
            </Text>
          </View>
        ) : (
          <CdnImage {...HOME_AVATAR_ICON} isImageKitEnabled style={styles.avatar} />
        )}
        <View style={[styles.menu, styles.centred]}>
          <SvgIcon icon="HamMenu" width={16} height={16} color="color-basic-75" />
        </View>
      </Pressable>
    </InView>
  );
}

const AVATAR = 28;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_CHIP_HEIGHT,
    minWidth: 2 * HEADER_CHIP_HEIGHT,
    borderWidth: 1,
    borderRadius: HEADER_CHIP_HEIGHT / 2,
    paddingLeft: 3,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  menu: { width: HEADER_CHIP_HEIGHT, height: HEADER_CHIP_HEIGHT },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
