import { Toggle } from '@storefront/design/controls/Toggle';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CouponParts } from './CouponParts';
import { CouponVisibilityBanner } from './CouponVisibilityBanner';
import { SHARE } from './copies';

export const CouponFooter = memo(function CouponFooter({ footer, options }: CouponParts) {
  const { value } = useTheme();
  if (!footer?.text && !footer?.onToggle) return null;
  const { text, onToggle, onShare, toggleBtnText, style, isHidden = false, segmentInfo, isDisabled } = footer;
  const isOn = options?.isActive ?? true;

  return (
    <>
      <View
        style={[
          text ? styles.note : styles.bar,
          { backgroundColor: value['color-background-primary'] },
          style,
        ]}
      >
        {text && (
          <Text category="b3" style={styles.centred}>
            {text}
          </Text>
        )}
        {onToggle && (
          <View style={[styles.controls, isDisabled && styles.disabled]}>
            <View style={styles.control}>
              <Toggle
                color={isOn ? 'primary' : 'secondary'}
                checked={isOn}
                disabled={isDisabled}
                onChange={onToggle}
                aria-label={toggleBtnText}
                thumbStyle={{ elevation: 0 }}
              />
              <Text category="b2" color={isOn ? 'color-primary' : 'color-basic-75'}>
                {toggleBtnText}
              </Text>
            </View>
            {onShare && isOn && (
              <Pressable
                role="button"
                disabled={isDisabled}
                hitSlop={{ left: 100, right: 100 }}
                onPress={() => onShare()}
                style={styles.control}
              >
                <SvgIcon icon="Share" width={16} height={16} color="color-basic-60" />
                <Text category="b2" color="color-basic-60">
                  {SHARE}
                </Text>
              </Pressable>
            )}
          </View>
        )}
      </View>
      <CouponVisibilityBanner isOn={isOn} isHidden={isHidden} segmentInfo={segmentInfo} />
    </>
  );
});

const styles = StyleSheet.create({
  note: { paddingVertical: SpacingValue['space-x-small'], paddingHorizontal: SpacingValue['space-x-large'] },
  bar: { padding: SpacingValue['space-medium'] },
  centred: { textAlign: 'center' },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  control: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-x-small'] },
  disabled: { opacity: 0.5 },
});
