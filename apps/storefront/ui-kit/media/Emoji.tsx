import type { ComponentProps } from 'react';
import { CdnImage } from './CdnImage';

/** A small fixed picture by its name, such as "sad_emoji". */
export const Emoji = ({ id, ...rest }: ComponentProps<typeof CdnImage> & { id: string }) => (
  <CdnImage {...rest} id={`doriv/${id}`} />
);
