import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView';
import { addressOf, playableLottie } from './playableLottie';

// Otherwise the player fetches its WebAssembly from a public address.
setWasmUrl(Asset.fromModule(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm')).uri);

/**
 * Use it through `LottieView`. The library's own component for browsers lacks `style`, `duration` and
 * `resizeMode`.
 */
export function BrowserLottie({
  source,
  autoPlay = false,
  loop = true,
  duration,
  resizeMode = 'contain',
  style,
  onLayout,
  onAnimationFinish,
  onAnimationFailure,
  testID,
}: LottieViewProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);
  const finish = useEffectEvent(() => onAnimationFinish?.(false));
  const fail = useEffectEvent((error: Error) => onAnimationFailure?.(error.message));

  const [document, setDocument] = useState<Record<string, unknown>>();
  const subject = addressOf(source) ?? source;
  useEffect(() => {
    let isWanted = true;
    playableLottie(subject).then(
      playable => isWanted && setDocument(playable),
      error => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [subject]);

  useEffect(() => {
    player?.addEventListener('complete', () => finish());
    player?.addEventListener('loadError', ({ error }) => fail(error));
  }, [player]);

  useEffect(() => {
    if (!player || !duration) return;
    const keepPace = () => player.setSpeed((player.duration * 1000) / duration);
    if (player.isLoaded) keepPace();
    player.addEventListener('load', keepPace);
    return () => player.removeEventListener('load', keepPace);
  }, [player, duration]);

  return (
    <View style={style} onLayout={onLayout} testID={testID}>
      {document && (
        <DotLottieReact
          data={document}
          dotLottieRefCallback={setPlayer}
          autoplay={autoPlay}
          loop={loop}
          layout={{ fit: resizeMode === 'center' ? 'none' : resizeMode }}
          renderConfig={{ autoResize: true }}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}
