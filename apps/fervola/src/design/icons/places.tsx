import { COLORS } from '@fervola/design/theme/colors';
import { Circle, Path } from '@platform/Svg';
import { memo } from 'react';
import { drawing } from './drawing';
import { Line } from './Line';
import type { LINES } from './lines';

const { orange, grey75, separatorColourGrey } = COLORS.custom;

const place = (of: keyof typeof LINES) =>
  drawing(
    { width: 20, height: 20, viewBox: '0 0 20 20' },
    <Line of={of} size={20} width={1.7} stroke={orange} />,
  );

export const LocationArrow = place('compassArrow');
export const LocationHome = place('house');
export const LocationWork = place('briefcase');
export const LocationFamilyFriends = place('people');

export const MapMarkerIcon = drawing(
  { width: 36, height: 36, viewBox: '0 0 36 36' },
  <>
    <Circle cx={18} cy={18} r={17.5} fill="#fff" stroke={separatorColourGrey} />
    <Line of="pin" size={20} x={8} y={8} width={1.7} stroke={orange} />
  </>,
);

export const UnionIcon = memo(
  drawing({ width: 18, height: 20 }, <Line of="pin" size={20} x={-1} stroke="#02060C" strokeOpacity={0.6} />),
);

export const Profile = drawing(
  { width: 32, height: 32, viewBox: '0 0 32 32' },
  <>
    <Circle cx={16} cy={16} r={16} fill={grey75} />
    <Circle cx={16} cy={12.2} r={4.6} fill="#fff" />
    <Path d="M7.6 24.2c.7-4.3 4-6.4 8.4-6.4s7.7 2.1 8.4 6.4a12 12 0 0 1-16.8 0z" fill="#fff" />
  </>,
);
