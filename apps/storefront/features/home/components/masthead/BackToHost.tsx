import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { COPIES } from '../../copies';
import { HOME_EVENTS } from '../../events';

type Props = { size?: number };

/** The button back to the host app. */
export const BackToHost = memo(function BackToHost({ size = 20 }: Props) {
  const leave = () => {
    Analytics.clickEvent({ category: HOME_EVENTS.BACK });
    BrenzoRNModule.getInstance().exit();
  };
  return (
    <View style={styles.box}>
      <SvgIcon
        icon="ArrowLeft"
        width={size}
        height={size}
        color="color-basic-75"
        hitSlop={16}
        accessibilityLabel={COPIES.BACK}
        onPress={leave}
      />
    </View>
  );
});

const styles = StyleSheet.create({ box: { height: 36, justifyContent: 'center' } });
