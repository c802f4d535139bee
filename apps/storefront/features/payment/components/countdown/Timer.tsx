import { Path, Svg } from '@platform/Svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dashes, type DashesProps } from './Dashes';
import { type CountdownProps, useCountdown } from './useCountdown';

type Props = CountdownProps &
  Pick<DashesProps, 'numberOfDashes' | 'biggerDashNumber' | 'dashesColor'> & {
    trailColor?: string;
    strokeLinecap?: 'butt' | 'round' | 'square';
    children?: (time: { remainingTime: number; elapsedTime: number; color: string }) => ReactNode;
  };

/** A ring that empties as the time runs out, around its children. */
export function Timer({
  trailColor = '#d9d9d9',
  strokeLinecap = 'round',
  numberOfDashes,
  biggerDashNumber,
  dashesColor,
  children,
  ...countdown
}: Props) {
  const ring = useCountdown(countdown);
  const { path, pathLength, size, stroke, strokeWidth, strokeDashoffset, remainingTime, elapsedTime } = ring;
  return (
    <View style={{ width: size, height: size }} role="timer">
      <Svg width={size} height={size} fill="none">
        <Path d={path} stroke={trailColor} strokeWidth={countdown.trailStrokeWidth ?? strokeWidth} />
        <Dashes
          size={size}
          color={stroke}
          remainingShare={1 - strokeDashoffset / pathLength}
          {...{ numberOfDashes, biggerDashNumber, dashesColor }}
        />
        {elapsedTime !== countdown.duration && (
          <Path
            d={path}
            stroke={stroke}
            strokeWidth={strokeWidth}
            strokeLinecap={strokeLinecap}
            strokeDasharray={pathLength}
            strokeDashoffset={strokeDashoffset}
          />
        )}
      </Svg>
      <View style={styles.centre}>{children?.({ remainingTime, elapsedTime, color: stroke })}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
