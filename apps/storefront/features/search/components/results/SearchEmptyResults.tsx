import { useOnMount } from '@platform/useOnMount';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { type EMPTY_STATES, getEmptyStateMetaData } from '../../copies';
import { SEARCH_EVENTS } from '../../events';

type Props = { type?: keyof typeof EMPTY_STATES; query?: string };

const WIDEST = 160;

export function SearchEmptyResults({ type = 'STORE', query = '' }: Props) {
  const { imageId, title, subTitle } = getEmptyStateMetaData(type);
  const width = Math.min(WIDEST, 0.43 * useWindowDimensions().width);

  useOnMount(() => {
    Analytics.impressionEvent({ category: SEARCH_EVENTS.NOTHING_FOUND, context: query, label: 'Brand' });
  });

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.page}>
      <CdnImage id={imageId} width={width} height={0.832 * width} />
      <Text weight="bold" numberOfLines={4} style={styles.title}>
        {title.replace('{0}', () => query)}
      </Text>
      <Text category="b2" color="medium" style={styles.text}>
        {subTitle}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 24, textAlign: 'center' },
  text: { marginTop: 8, textAlign: 'center' },
});
