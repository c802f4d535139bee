import { useHardwareBack } from '@platform/useHardwareBack';
import { useOnMount } from '@platform/useOnMount';
import { useIsFocused } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Overlay } from '@storefront/design/overlays/Overlay';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { RemoteLottie } from '@storefront/ui-kit/media/RemoteLottie';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COPIES, UNLOCKED_COPIES } from '../copies';
import { HOME_EVENTS } from '../events';
import { HeaderLogo } from './masthead/HeaderLogo';

type Props = { storeName: string };

/** Tells a shopper once that the storefront is open to them, and which store made that possible. */
export const DorivUnlocked = memo(function DorivUnlocked({ storeName }: Props) {
  const [isFirst, countShowing] = useShowCounter('doriv_unlocked_key');
  const [visible, setVisible] = useState(isFirst);
  const isHomeInFront = useIsFocused();
  const reason = UNLOCKED_COPIES.REASON(storeName);

  useOnMount(() => {
    Analytics.impressionEvent({ category: HOME_EVENTS.UNLOCKED, context: { text: reason } });
    if (isFirst) countShowing();
  });

  const leaveWith = (category: string) => () => {
    Analytics.clickEvent({ category });
    setVisible(false);
  };
  return (
    visible &&
    isHomeInFront && (
      <Portal isModal>
        <Celebration
          reason={reason}
          onClose={leaveWith(HOME_EVENTS.UNLOCKED_CLOSE)}
          onEnter={leaveWith(HOME_EVENTS.UNLOCKED_ENTER)}
        />
      </Portal>
    )
  );
});

type CelebrationProps = { reason: string; onClose: () => void; onEnter: () => void };

function Celebration({ reason, onClose, onEnter }: CelebrationProps) {
  const { value } = useTheme();
  const rule = <View style={[styles.rule, { backgroundColor: value['color-basic-5'] }]} />;
  useHardwareBack(onClose);

  return (
    <Overlay onPress={onClose} style={[styles.backdrop, { backgroundColor: value.background_Overlay_Dark }]}>
      <View style={[styles.card, { backgroundColor: value['color-basic-0'] }]}>
        <View style={styles.close}>
          <SvgIcon
            icon="CrossFilled"
            color="color-basic-45"
            hitSlop={12}
            accessibilityLabel={COPIES.CLOSE}
            onPress={onClose}
          />
        </View>
        <CdnImage id="static-assets/activity-page/unlock" width={120} height={120} />
        <Text category="header_H3" color="highest" role="heading" style={styles.heading}>
          {UNLOCKED_COPIES.HEADING}
        </Text>
        <View style={styles.line}>
          <HeaderLogo width={50} />
          <Text category="s1" color="highest" aria-label={UNLOCKED_COPIES.NAME + UNLOCKED_COPIES.UNLOCKED}>
            {UNLOCKED_COPIES.UNLOCKED}
          </Text>
        </View>
        <View style={styles.label}>
          {rule}
          <Text category="allCaps_AC1" weight="bold" color="low" style={styles.capitals}>
            {UNLOCKED_COPIES.WHY}
          </Text>
          {rule}
        </View>
        <Text category="b2" color="medium" style={styles.reason}>
          <Text category="b2" weight="bold" color="medium">
            {UNLOCKED_COPIES.NAME}
          </Text>
          {reason}
        </Text>
        <Button color="rn_dls_primary" size="large" onPress={onEnter} style={styles.enter}>
          {UNLOCKED_COPIES.ENTER}
        </Button>
      </View>
      <View style={styles.confetti}>
        <RemoteLottie
          id="activity-page/confettie_lottie.json"
          aspectRatio={1}
          loop={false}
          containerStyles={styles.flying}
        />
      </View>
    </Overlay>
  );
}

export default DorivUnlocked;

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center' },
  card: { width: '90%', borderRadius: 20, alignItems: 'center', paddingHorizontal: 16, paddingVertical: 24 },
  close: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
  heading: { marginTop: 16, textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  label: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12, marginTop: 24 },
  rule: { flex: 1, height: 1 },
  capitals: { textTransform: 'uppercase' },
  reason: { marginTop: 12, textAlign: 'center' },
  enter: { width: '95%', marginTop: 24 },
  flying: { overflow: 'visible' },
  confetti: {
    position: 'absolute',
    top: '30%',
    left: 0,
    right: 0,
    height: '33.3%',
    pointerEvents: 'none',
  },
});
