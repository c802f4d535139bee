import { Analytics } from '@storefront/shell/analytics/Analytics';
import { getImgVersion } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useHomeNavigation } from '../../components/useHomeNavigation';
import { MASTHEAD_IMAGE_ID } from '../../constants';
import { useSearchHomeContext } from '../../data/SearchHomeContext';
import { HOME_EVENTS } from '../../events';
import { useOnboardingStoriesContext } from '../../OnboardingStoriesContext';
import type { WidgetProps } from '../widgetRecord';

const COPIES = { LABEL: 'What is Doriv?' };

type Props = Pick<WidgetProps, 'index'>;

/** A picture that opens the stories about the storefront. */
export const IntroductionWidget = memo(function IntroductionWidget({ index }: Props) {
  const navigation = useHomeNavigation();
  const { isOpen, open } = useOnboardingStoriesContext();
  const { isSearchEnabled } = useSearchHomeContext();

  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: !isOpen && !isSearchEnabled });
  }, [navigation, isOpen, isSearchEnabled]);

  return (
    <View style={Boolean(index) && styles.apart}>
      <Masthead visible={isOpen} show={open} />
    </View>
  );
});

const EVENT = { category: HOME_EVENTS.INTRODUCTION };

function Masthead({ visible, show }: { visible: boolean; show: () => void }) {
  const { width } = useWindowDimensions();
  const [id] = useState(() => `v${getImgVersion()}/${MASTHEAD_IMAGE_ID}`);
  const press = () => {
    if (visible) return;
    Analytics.clickEvent(EVENT);
    show();
  };
  return (
    <InView onChange={isSeen => isSeen && Analytics.impressionEvent(EVENT)} style={styles.frame}>
      <Pressable accessibilityRole="button" accessibilityLabel={COPIES.LABEL} onPress={press}>
        <CdnImage id={id} width={width} height={0.31 * width} />
      </Pressable>
    </InView>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: 24 },
  frame: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16, overflow: 'hidden' },
});
