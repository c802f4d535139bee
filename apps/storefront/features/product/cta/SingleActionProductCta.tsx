import { Button, type ButtonColor } from '@storefront/design/controls/Button';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { InView } from '@storefront/ui-kit/viewport/InView';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type CtaLook = {
  ctaColor?: ButtonColor;
  /** The background, where the button's colour alone doesn't set it. */
  ctaBackground?: string;
  ctaStyle?: StyleProp<ViewStyle>;
  ctaTextStyle?: StyleProp<TextStyle>;
  /** The colour of icon and label. */
  ctaIconColor?: string;
  impressionEvent?: () => void;
};

type Props = CtaLook & {
  ctaText?: string;
  ctaIcon?: IconName;
  singleActionHandler: () => void;
};

/** A button with a single action. */
export function SingleActionProductCta({
  ctaText,
  ctaIcon,
  ctaIconColor = 'color-primary',
  ctaColor = 'primary',
  ctaBackground,
  ctaStyle,
  ctaTextStyle,
  singleActionHandler,
  impressionEvent,
}: Props) {
  const { value } = useTheme();
  if (!ctaText) return null;
  const isEdit = ctaIcon === 'Edit';
  const size = isEdit ? 12 : 24;
  const icon = ctaIcon && <SvgIcon icon={ctaIcon} width={size} height={size} color={ctaIconColor} />;
  return (
    <InView onChange={isInView => isInView && impressionEvent?.()}>
      <Button
        color={ctaColor}
        elevation={0}
        onPress={singleActionHandler}
        accessoryLeft={isEdit ? undefined : icon}
        accessoryRight={isEdit ? icon : undefined}
        textStyle={[{ color: colorOf(value, ctaIconColor) }, ctaTextStyle]}
        style={[
          { borderRadius: 8 },
          ctaStyle,
          ctaBackground && { backgroundColor: colorOf(value, ctaBackground) },
        ]}
      >
        {ctaText}
      </Button>
    </InView>
  );
}
