import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { LottieView, type LottieViewProps } from '@platform/LottieView';
import { useOnMount } from '@platform/useOnMount';
import { memo, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

type Banner = {
  data?:
    | readonly ({
        id?: string | null;
        vurodUrl?: string | null;
        vurodStyle?: { repeatCount?: number | null } | null;
        action?: { link?: string | null; text?: string | null } | null;
      } | null)[]
    | null;
  style?: ServerDimensions | null;
  layoutStyle?: { imageContainerStyle?: { backgroundColor?: string | null } | null } | null;
};

type Props = {
  data?: Banner | null;
  sourceScreen?: string;
  verticalPosition?: number;
  lottieStyle?: StyleProp<ViewStyle>;
  lottieContainerStyle?: StyleProp<ViewStyle>;
  onAnimationFinish?: () => void;
  resizeMode?: LottieViewProps['resizeMode'];
};

/** An animated banner. */
export const LottieViewer = memo(function LottieViewer({
  data,
  sourceScreen,
  verticalPosition,
  lottieStyle,
  lottieContainerStyle,
  onAnimationFinish,
  resizeMode = 'contain',
}: Props) {
  const item = data?.data?.[0];
  const [failedUrl, setFailedUrl] = useState<string | null>();
  const link = item?.action?.link || undefined;
  const details = {
    screen: sourceScreen || undefined,
    position: getPosition(verticalPosition),
    context: convertJsonToString({ collection_id: item?.id ?? undefined, deep_link: link }),
  };

  useOnMount(() => logImpression(EVENTS.IMAGE_BANNER_VIEW, details));

  if (!item?.vurodUrl || item.vurodUrl === failedUrl) return null;
  const { width, height } = getWidthHeightStyles({ width: SCREEN_WIDTH, height: 200 }, data?.style ?? {});
  const backgroundColor =
    data?.layoutStyle?.imageContainerStyle?.backgroundColor || COLORS.light.background_Primary;

  return (
    <Pressable
      testID="lottieView"
      accessibilityRole={link && 'link'}
      accessibilityLabel={item.action?.text || 'Banner'}
      onPress={() => {
        handleNavigation(link);
        logClickEvent(EVENTS.IMAGE_BANNER_CLICK, details);
      }}
      style={{ width, height, backgroundColor }}
    >
      <View style={lottieContainerStyle}>
        <LottieView
          source={{ uri: item.vurodUrl }}
          autoPlay
          loop={(item.vurodStyle?.repeatCount ?? 0) < 0}
          resizeMode={resizeMode}
          onAnimationFinish={onAnimationFinish}
          onAnimationFailure={() => setFailedUrl(item.vurodUrl)}
          style={[{ width, height }, lottieStyle]}
        />
      </View>
    </Pressable>
  );
});
