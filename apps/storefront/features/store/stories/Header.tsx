import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { SF_COPIES } from '../copies';
import { FollowUnfollowCTA } from '../FollowUnfollowCTA';
import type { StoriesAnalytics } from './logic/storiesAnalytics';

type Props = {
  /** Media id; may be empty. */
  image?: string;
  title: string;
  /** The story's age. */
  timestamp: string;
  storeId: string;
  analytics: StoriesAnalytics;
};

const LOGO_SIZE = 32;

/** The header of a story: the store, the story's age and a heart. */
export function Header({ image, title, timestamp, storeId, analytics }: Props) {
  return (
    <View style={styles.header}>
      <CdnImage id={image} width={LOGO_SIZE} height={LOGO_SIZE} style={styles.logo} />
      <View style={styles.texts}>
        <Text weight="bold" color="color-basic-0" numberOfLines={1} style={styles.legible}>
          {title}
        </Text>
        <Text category="b3" weight="regular" color="color-basic-15" numberOfLines={1} style={styles.legible}>
          {timestamp}
        </Text>
      </View>
      <FollowUnfollowCTA
        storeId={storeId}
        logoSize={LOGO_SIZE}
        hideIcon
        style={styles.follow}
        onPressFollow={() => analytics.sendLoveClickEvent()}
        renderCTA={() => (
          <Text category="btn5" weight="bold" color="color-basic-75" style={styles.love}>
            {SF_COPIES.LOVE_THIS}
          </Text>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', maxWidth: '75%' },
  logo: { marginRight: 8, borderRadius: 8 },
  texts: { flexShrink: 1, maxWidth: '60%', marginRight: 12 },
  // A shadow keeps the text readable on a light picture.
  legible: { textShadowColor: '#00000099', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
  follow: { paddingHorizontal: 4 },
  love: {
    paddingHorizontal: SpacingValue['space-x-small'],
    paddingVertical: SpacingValue['space-xx-small'],
  },
});
