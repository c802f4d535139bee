import { Text } from '@storefront/design/text/Text';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { convertSecondsToMinutesAndSeconds } from '@storefront/features/orders/data/readableTimes';
import { StyleSheet, View } from 'react-native';
import { Timer } from './Timer';

const SIZE = 132;
const HALO = 12;
/** The largest font scale that fits into the ring. */
const LARGEST_TEXT = 1.1;
const COLORS = ['#1BA672', '#FFB608', '#E53554', '#FFFFFF'];

/** The time left to approve the payment request. `duration` in seconds. */
export function Countdown({ duration }: { duration: number }) {
  const { value } = useTheme();
  return (
    <View style={styles.halo}>
      <View
        style={[
          styles.disc,
          shadow(2),
          { shadowOffset: { width: 0, height: 0 }, backgroundColor: value['color-background-primary'] },
        ]}
      >
        <Timer
          duration={duration}
          size={SIZE}
          strokeWidth={8}
          trailColor="#FFFFFF"
          rotation="counterclockwise"
          colors={COLORS}
          colorsTime={[duration, duration / 2, duration / 4, 0]}
        >
          {({ remainingTime }) => <Remaining seconds={remainingTime} />}
        </Timer>
      </View>
    </View>
  );
}

function Remaining({ seconds }: { seconds: number }) {
  const isShort = seconds < 60;
  return (
    <>
      <Text category="h4" weight="bold" color="highest">
        {isShort ? seconds : convertSecondsToMinutesAndSeconds(seconds)}
      </Text>
      <Text category="b3" color="medium" maxFontSizeMultiplier={LARGEST_TEXT}>
        {`${isShort ? 'secs' : 'mins'} remaining`}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  halo: { padding: HALO, borderRadius: SIZE, backgroundColor: 'rgba(240, 240, 245, 0.25)' },
  disc: { borderRadius: SIZE / 2 },
});
