import { ImageBackground } from '@platform/ImageBackground';
import type { ComponentProps } from 'react';

export type RemoteBackgroundProps = Omit<
  ComponentProps<typeof ImageBackground>,
  'id' | 'source' | 'src' | 'width' | 'height'
> & {
  id?: string | null;
  /** The size requested from the service; the view's own size comes from its style. */
  width?: number;
  height?: number;
  resourceType?: string;
};

type Props = Omit<RemoteBackgroundProps, 'id' | 'resourceType'> & { url: string | undefined };

/** A remote picture behind its content; without an address, only the content. */
export const RemoteBackground = ({ url, width, height, resizeMode = 'cover', ...rest }: Props) => (
  <ImageBackground
    {...rest}
    source={url ? { uri: url, width, height, cache: 'force-cache' } : undefined}
    resizeMode={resizeMode}
  />
);
