import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useData } from '@storefront/shell/dataCache/useData';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { type ComponentProps, Suspense } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FetchClearCartFeedbackOptions } from '../data/ClearCartFeedbackOptions';
import { GenericFeedbackContent } from './GenericFeedbackContent';

type Props = Omit<ComponentProps<typeof GenericFeedbackContent>, 'options'>;

const SLIDE_OUT_MS = 250;

/** Asks why carts were cleared. Slides out before it calls its owner. */
export function GenericFeedbackCard({ onPressCta, onPressClose, ...rest }: Props) {
  const { width } = useWindowDimensions();
  const offset = useAnimatedValue(0);
  const leave = (tellOwner: () => void) => () =>
    Animated.timing(offset, {
      toValue: width,
      duration: SLIDE_OUT_MS,
      easing: Easing.bezier(0.32, 0, 0.67, 0),
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => finished && tellOwner());

  const form = { ...rest, onPressCta: leave(onPressCta), onPressClose: leave(onPressClose) };
  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }}>
      {/* If its questions fail to load, the card can still be closed. */}
      <ResetErrorBoundary
        renderFailure={() => (
          <GenericFeedbackContent
            {...form}
            options={{ title: form.isBulk ? 'Your carts were removed' : 'Your cart was removed' }}
          />
        )}
      >
        <Suspense fallback={<Loader />}>
          <Form {...form} />
        </Suspense>
      </ResetErrorBoundary>
    </Animated.View>
  );
}

function Form(props: Props) {
  const { bulkFeedbackOptions, individualFeedbackOptions } = useData(FetchClearCartFeedbackOptions());
  return (
    <GenericFeedbackContent
      {...props}
      options={props.isBulk ? bulkFeedbackOptions : individualFeedbackOptions}
    />
  );
}

const Loader = () => (
  <Card style={styles.card}>
    <Shimmer width={150} height={20} style={styles.block} />
    <View style={styles.options}>
      {['one', 'two'].map(row => (
        <View key={row} style={styles.row}>
          <Shimmer height={36} style={[styles.block, styles.wide]} />
          <Shimmer height={36} style={[styles.block, styles.wide]} />
        </View>
      ))}
    </View>
    <View style={styles.field}>
      <Shimmer height={52} style={[styles.block, styles.wide]} />
      <Shimmer width={50} height={52} style={styles.block} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 20 },
  options: { gap: 8, marginTop: 4 },
  row: { flexDirection: 'row', gap: 8 },
  field: { flexDirection: 'row', gap: 12 },
  wide: { flex: 1 },
  block: { borderRadius: 8 },
});
