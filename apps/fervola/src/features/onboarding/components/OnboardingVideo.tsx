import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { VideoCard } from '@fervola/design/media/VideoCard';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { VIDEO_MODE } from '@fervola/shell/enumerations';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GROUND } from '../OnboardingFrame';
import { OnboardingShimmer } from '../OnboardingShimmer';

type Props = { id?: string | null };

export function OnboardingVideo({ id }: Props) {
  const [isLoading, setIsLoading] = useState(false);
  const stopLoading = () => setIsLoading(false);

  return (
    <>
      <VideoCard
        uri={formatCloudinaryUrl(id, SCREEN_WIDTH, undefined, true)}
        style={styles.video}
        resizeMode={VIDEO_MODE.COVER}
        posterResizeMode={VIDEO_MODE.COVER}
        onLoadStart={() => setIsLoading(true)}
        onReadyForDisplay={stopLoading}
        onError={stopLoading}
      />
      {isLoading && (
        <View testID="onboardShimmerView" style={StyleSheet.absoluteFill}>
          <OnboardingShimmer />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%', backgroundColor: GROUND },
});
