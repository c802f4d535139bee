import type { ComponentProps } from 'react';
import { Box } from '../layout/Box';
import { useTheme } from '../theme/useTheme';

type Props = ComponentProps<typeof Box> & {
  /** Draws lines above and below the content. */
  dividers?: boolean;
};

/** The body of a dialog or a sheet. */
export function DialogContent({
  ph = 'space-medium',
  pv = 'space-large',
  dividers = false,
  style,
  ...rest
}: Props) {
  const { value } = useTheme();
  const lines = dividers && {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: value['color-basic-5'],
  };
  return <Box ph={ph} pv={pv} {...rest} style={[lines, style]} />;
}
