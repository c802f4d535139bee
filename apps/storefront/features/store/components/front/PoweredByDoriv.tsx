import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { useBrandTint } from '../useBrandTint';
import {
  ALERT_HEIGHT,
  BRENZO_DORIV,
  GRADIENT_COLORS_2,
  GRADIENT_LOCATIONS_END,
  GRADIENT_LOCATIONS_START,
  POWERED_BY,
} from './coverConstants';

type Props = { poweredDorivPressHandler?: () => void };

/** Leaves the store's logo beside it free. */
const LARGEST_TEXT = 1.4;

/** The strip on the cover that names the platform. */
export const PoweredByDoriv = memo(function PoweredByDoriv({ poweredDorivPressHandler }: Props) {
  const tint = useBrandTint();
  const hasPicture = Boolean(useStoreInfo().settings.backgroundImageId);
  const ink = tint(13, 83);

  return (
    <LinearGradient
      colors={hasPicture ? GRADIENT_COLORS_2 : [tint(67, 38, 0.63), tint(63, 51, 0)]}
      start={GRADIENT_LOCATIONS_START}
      end={GRADIENT_LOCATIONS_END}
      style={styles.strip}
    >
      <Text
        category="b3"
        weight="medium"
        color={hasPicture ? 'color-basic-15' : ink}
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={styles.text}
      >
        {POWERED_BY}{' '}
        <Text
          category="b3"
          weight="bold"
          color={hasPicture ? 'color-basic-0' : ink}
          maxFontSizeMultiplier={LARGEST_TEXT}
          style={styles.text}
        >
          {BRENZO_DORIV}
        </Text>
      </Text>
      <SvgIcon
        icon="InfoFilled"
        width={ALERT_HEIGHT}
        height={ALERT_HEIGHT}
        color={hasPicture ? 'background_Secondary' : ink}
        hitSlop={6}
        accessibilityLabel={BRENZO_DORIV}
        onPress={poweredDorivPressHandler}
      />
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: '90%',
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingRight: 16,
    borderBottomRightRadius: 24,
  },
  text: { fontStyle: 'italic' },
});
