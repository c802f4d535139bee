import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { SCREEN_HEIGHT, SCREEN_WIDTH, STATUSBAR_HEIGHT } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

type Props = {
  bgImage?: string | null;
  opacity: Animated.AnimatedInterpolation<number>;
  onDrawn: (bgImage: string) => void;
};

/** A picture behind the top of the home, which fades as the diner scrolls. */
export function ThemeBackdrop({ bgImage, opacity, onDrawn }: Props) {
  const [height, setHeight] = useState(100);
  if (!bgImage) return null;
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.place, { height: height + (STATUSBAR_HEIGHT ?? 0), opacity }]}
    >
      <Picture
        testID="themeBackdrop"
        source={{ uri: formatCloudinaryUrl(bgImage, SCREEN_WIDTH) }}
        resizeMode="cover"
        onLoad={event => {
          onDrawn(bgImage);
          const size = event.nativeEvent.source;
          if (size) setHeight(size.height * Math.min(SCREEN_WIDTH / size.width, SCREEN_HEIGHT / size.height));
        }}
        style={{ width: '100%', height }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', top: 0, left: 0, right: 0 } });
