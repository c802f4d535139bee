import { Path, Svg } from '@platform/Svg';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { PressableCard } from '../PressableCard';
import type { WidgetRecord } from '../widgetRecord';
import { EMPTY_COPIES } from './copies';
import { FollowVideo } from './FollowVideo';

/** Explains how to follow a store to shoppers who follow none. */
export const EmptyFollowStore = memo(function EmptyFollowStore({
  widgetDetails: { id, type, title },
}: {
  widgetDetails: WidgetRecord;
}) {
  const [isPlaying, setIsPlaying] = useState(false);
  const close = useCallback(() => setIsPlaying(false), []);

  const event = {
    category: HOME_EVENTS.NO_FOLLOWED_STORE,
    context: { widgetId: id, widgetType: type, widgetName: title },
  };
  const play = () => {
    Analytics.clickEvent({ ...event, label: id });
    setIsPlaying(true);
  };

  return (
    <InView onChange={isSeen => isSeen && Analytics.impressionEvent(event)} style={styles.row}>
      <View style={styles.texts}>
        {EMPTY_COPIES.TITLE.map(line => (
          <Text key={line} category="h4" weight="bold" color="highest">
            {line}
          </Text>
        ))}
        <Text category="b2" color="medium" style={styles.text}>
          {EMPTY_COPIES.TEXT}
        </Text>
        <Text category="b4" weight="bold" color="low" style={styles.hint}>
          {EMPTY_COPIES.VIDEO}
        </Text>
        <ThinArrow />
      </View>
      <PressableCard accessibilityLabel={EMPTY_COPIES.VIDEO} onPress={play} style={styles.thumbnail}>
        <CdnImage id="static-assets/activity-page/thumbnail" width={124} height={160} resizeMode="contain" />
      </PressableCard>
      {isPlaying && <FollowVideo onClose={close} />}
    </InView>
  );
});

const ThinArrow = () => (
  <Svg width={55} height={9} viewBox="0 0 55 9" fill="none">
    <Path d="M0 4.5h54M50 .7l4 3.8-4 3.8" stroke="#02060C" strokeOpacity={0.15} />
  </Svg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  texts: { flex: 1 },
  text: { marginTop: 8 },
  hint: { marginTop: 20, marginBottom: 6, textTransform: 'uppercase' },
  thumbnail: { width: 124, height: 160, borderRadius: 20, backgroundColor: '#F2F3F3', overflow: 'hidden' },
});
