import { useHardwareBack } from '@platform/useHardwareBack';
import { useFocusEffect } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCallback, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COPIES, STORIES } from '../copies';

type Props = { onClose: () => void };

/** A few pages that introduce the storefront. */
export function OnboardingStories({ onClose }: Props) {
  const { value } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const story = STORIES[page];
  const isLast = page === STORIES.length - 1;

  useHardwareBack(onClose);
  // The stories close whenever another screen opens.
  useFocusEffect(useCallback(() => onClose, [onClose]));

  return (
    <Portal isModal>
      <View
        style={[
          styles.page,
          { paddingTop: top + 16, paddingBottom: bottom + 24, backgroundColor: value['color-basic-0'] },
        ]}
      >
        <View style={styles.head}>
          {STORIES.map(({ title }, index) => (
            <View
              key={title}
              style={[
                styles.mark,
                { backgroundColor: value[index <= page ? 'color-primary' : 'color-basic-15'] },
              ]}
            />
          ))}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={COPIES.CLOSE}
            hitSlop={12}
            onPress={onClose}
            style={styles.close}
          >
            <SvgIcon icon="Close" width={16} height={16} color="color-basic-60" />
          </Pressable>
        </View>
        {story && (
          <ScrollView contentContainerStyle={styles.story}>
            <View style={[styles.picture, { backgroundColor: value['color-primary-light'] }]}>
              <SvgIcon icon={story.icon} width={88} height={88} color="color-primary" />
            </View>
            <Text category="h2" weight="bold" color="highest" role="heading" style={styles.centred}>
              {story.title}
            </Text>
            <Text category="b1" color="medium" style={styles.centred}>
              {story.text}
            </Text>
          </ScrollView>
        )}
        <Button onPress={isLast ? onClose : () => setPage(page + 1)}>
          {isLast ? COPIES.END : COPIES.NEXT}
        </Button>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { flex: 1, height: 4, borderRadius: 2 },
  close: { marginLeft: 10, padding: 8 },
  story: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 24 },
  picture: {
    width: 200,
    height: 200,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16,
  },
  centred: { textAlign: 'center' },
});
