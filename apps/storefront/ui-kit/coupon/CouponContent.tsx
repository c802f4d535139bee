import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CdnImage } from '../media/CdnImage';
import { ApplyCouponCTA } from './ApplyCouponCTA';
import { CouponCode } from './CouponCode';
import type { CouponParts } from './CouponParts';
import { DEFAULT_VALUES, DESCRIPTION_EMPTY_STRING } from './copies';
import { EdgeNotches } from './EdgeNotches';

export function CouponContent(parts: CouponParts) {
  const { options, textContent, activateCoupon, footer, footerComponent } = parts;
  if (!options || !textContent) return null;
  const { title, titleTextProps, titleStyle, description, descriptionProps } = textContent;
  const { couponTag: tag } = options;
  const hasFooter = !!(footer?.text || footer?.onToggle || footerComponent);
  const isBare = description === DESCRIPTION_EMPTY_STRING;

  return (
    <View style={styles.row}>
      <View style={[styles.texts, hasFooter && styles.squareLeft]}>
        <View style={styles.title}>
          <Text {...titleTextProps} style={[styles.shrink, titleTextProps?.style, titleStyle]}>
            {title}
          </Text>
          {tag?.canShowTag && (
            <CdnImage id={tag.imgId} height={tag.height} width={tag.width} style={tag.tagStyle} />
          )}
        </View>
        <Text {...descriptionProps}>{description}</Text>
        <View style={{ height: SpacingValue[isBare ? 'space-xx-large' : 'space-small'] }} />
        <CouponCode {...parts} />
        {activateCoupon?.onActivate && <ApplyCouponCTA {...parts} />}
      </View>
      <BrandPanel options={options} isManaged={!!footer?.onToggle} hasFooter={hasFooter} />
    </View>
  );
}

type PanelProps = {
  options: NonNullable<CouponParts['options']>;
  /** The footer has a switch that deactivates the coupon. */
  isManaged: boolean;
  hasFooter: boolean;
};

function BrandPanel({ options, isManaged, hasFooter }: PanelProps) {
  const { value } = useTheme();
  const [brokenId, setBrokenId] = useState<string>();
  const {
    isActive = true,
    brandColor = value['color-primary-400'],
    brandImageId,
    brandImageFallbackIcon = 'Store',
    imgContainerStyle,
    patternStyle,
  } = options;
  const line = value['color-basic-15'];
  const muted = value['color-basic-30'];

  return (
    <View
      style={[
        styles.panel,
        hasFooter && styles.squareRight,
        { backgroundColor: isActive ? brandColor : isManaged ? line : muted },
      ]}
    >
      <View
        style={[
          styles.picture,
          { borderColor: line, backgroundColor: value['color-background-primary'] },
          imgContainerStyle,
        ]}
      >
        {brandImageId && brandImageId !== brokenId ? (
          <CdnImage
            id={brandImageId}
            width={PICTURE}
            height={PICTURE}
            onError={() => setBrokenId(brandImageId)}
          />
        ) : (
          <SvgIcon icon={brandImageFallbackIcon} color={muted} />
        )}
      </View>
      <EdgeNotches style={[{ backgroundColor: value['color-basic-5'] }, patternStyle]} />
    </View>
  );
}

const RADIUS = DEFAULT_VALUES.COUPON_ROUND_RADIUS;
const PICTURE = 60;

const styles = StyleSheet.create({
  // In a grid the highest ticket of a row sets the height of all.
  row: { flexDirection: 'row', flexGrow: 1 },
  texts: {
    flex: 1,
    padding: SpacingValue['space-medium'],
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
  },
  squareLeft: { borderBottomLeftRadius: 0 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: SpacingValue['space-medium'],
    borderTopRightRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  squareRight: { borderBottomRightRadius: 0 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: 12,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
