import { Circle, Ellipse, G, Path, Rect, Svg } from '@platform/Svg';
import { useTheme } from '@storefront/design/theme/useTheme';

type Props = { width: number; height: number };

/** A sad little shop. Part of the code, as it shows when nothing can be fetched. */
export function ErrorPicture({ width, height }: Props) {
  const { value: theme } = useTheme();
  const ink = theme['color-basic-75'];
  const paper = theme['color-basic-0'];
  const tint = theme['color-primary-50'];
  const cloth = theme['color-primary-300'];

  return (
    <Svg width={width} height={height} viewBox="0 0 166 154" fill="none" aria-hidden>
      <Circle cx={83} cy={74} r={66} fill={tint} />
      <Ellipse cx={83} cy={142} rx={52} ry={5} fill={theme['color-basic-5']} />
      <G stroke={ink} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <Rect x={40} y={62} width={86} height={76} rx={6} fill={paper} />
        {[0, 1, 2, 3, 4].map(stripe => (
          <Path
            key={stripe}
            d={`M${41 + 16.8 * stripe} 34h16.8L${51.2 + 21.2 * stripe} 62a10.6 10.6 0 0 1-21.2 0z`}
            fill={stripe % 2 ? cloth : paper}
          />
        ))}
        <Path d="M68 118c8-9 22-9 30 0" />
        <Path d="M58 90l10-3M108 90l-10-3" />
        <Path d="M142 26l7-9M150 38l11-3M130 20l1-11" stroke={cloth} />
      </G>
      <Circle cx={66} cy={99} r={3.5} fill={ink} />
      <Circle cx={100} cy={99} r={3.5} fill={ink} />
      <Path
        d="M108 105c3 5 4.5 7 4.5 9a4.5 4.5 0 0 1-9 0c0-2 1.5-4 4.5-9z"
        fill={theme['color-highlight-200']}
      />
    </Svg>
  );
}
