import { ICONS } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Box } from '@storefront/design/layout/Box';
import { Text } from '@storefront/design/text/Text';
import type { GalleryEntry } from './GalleryEntry';

function Icons() {
  return (
    <Box direction="row" style={{ flexWrap: 'wrap' }}>
      {Object.entries(ICONS).map(([icon, drawing]) => (
        <Box key={icon} alignItems="center" gap="space-x-small" pv="space-small" style={{ width: 110 }}>
          <Box direction="row" alignItems="center" gap="space-small">
            <SvgIcon icon={icon} width={drawing?.box ? 60 : 40} height={40} />
            <SvgIcon icon={icon} width={16} height={16} />
          </Box>
          <Text category="b4" numberOfLines={1}>
            {icon}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

export { StorefrontFrame as Frame } from './StorefrontFrame';

export const ENTRIES: GalleryEntry[] = [{ id: 'icons', title: 'Icons', Component: Icons }];
