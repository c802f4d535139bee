import { render, screen } from '@testing-library/react-native';
import * as icons from '.';
import { iconNamed } from './iconNamed';

it.each([
  { name: 'TimeIcon', drawing: icons.TimeIcon },
  { name: 'Charger', drawing: icons.Charger },
  { name: 'timeIcon', drawing: undefined },
  { name: 'default', drawing: undefined },
  { name: 'SvgIcon', drawing: undefined },
  { name: 'constructor', drawing: undefined },
  { name: null, drawing: undefined },
])('finds for the server’s name $name what can be drawn, else nothing', async ({ name, drawing }) => {
  expect(iconNamed(name)).toBe(drawing);
  await render(<icons.SvgIcon Icon={iconNamed(name)} />);
  expect(screen.queryAllByTestId('svg-icon')).toHaveLength(drawing ? 1 : 0);
});

const sizes = [
  { name: 'its own size', icon: <icons.RatingStar20 />, size: [20, 20] },
  { name: 'the asked size', icon: <icons.RatingStar20 width={14} height={14} />, size: [14, 14] },
  { name: 'its own size for 0', icon: <icons.YelvoGradientLogo width={0} height={16} />, size: [20, 16] },
  { name: 'a font’s size', icon: <icons.pin fontSize={24} />, size: [24, 24] },
  { name: 'the large tick', icon: <icons.GreenTick />, size: [50, 50] },
  { name: 'the small tick', icon: <icons.GreenTick small />, size: [20, 20] },
];

it.each(sizes)('draws at $name', async ({ icon, size: [width, height] }) => {
  await render(icon);
  expect(screen.root).toHaveProp('bbWidth', width);
  expect(screen.root).toHaveProp('bbHeight', height);
});
