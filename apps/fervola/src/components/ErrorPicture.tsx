import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

/** A plate that fell: nothing to be served. Drawn here, because it shows when nothing can be fetched. */
export function ErrorPicture() {
  return (
    <Svg width={180} height={140} viewBox="0 0 180 140" fill="none" aria-hidden>
      <Circle cx={90} cy={66} r={62} fill="#FFF0E6" />
      <Ellipse cx={90} cy={132} rx={58} ry={5} fill="#F0F0F5" />
      <G stroke="#3D4152" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M88 26a42 42 0 1 0 0 84l-7-15 10-12-12-13 11-14-8-13z" fill="#FFFFFF" />
        <Path d="M98 29a42 42 0 0 1 0 84l-7-15 10-12-12-13 11-14-8-13z" fill="#FFFFFF" />
        <Path d="M70 48a26 26 0 0 0-8 34M117 52a26 26 0 0 1 6 31" stroke="#FF8A4C" />
        <Path d="M26 44v18a7 7 0 0 0 14 0V44M33 44v74M152 118V44c8 4 11 14 11 24 0 8-4 12-11 12" />
        <Path d="M82 14l-4-9M94 13V2M106 16l5-9" stroke="#FF8A4C" />
      </G>
    </Svg>
  );
}
