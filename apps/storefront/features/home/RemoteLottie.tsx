import { RemoteLottie as KitLottie } from '@storefront/ui-kit/media/RemoteLottie';
import { type ComponentProps, memo, useEffect } from 'react';
import { startPerfMarker, stopPerfMarker } from './perfMarkers';

type Props = Omit<ComponentProps<typeof KitLottie>, 'onPlayerLayout'>;

/** The kit's animation, timed by the host from its request until it shows. */
export const RemoteLottie = memo(function RemoteLottie({ id, ...rest }: Props) {
  const marker = `lottie-${id}`;
  useEffect(() => {
    if (id) startPerfMarker(marker);
  }, [id, marker]);
  return <KitLottie {...rest} id={id} onPlayerLayout={() => stopPerfMarker(marker)} />;
});
