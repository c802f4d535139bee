import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Overlay } from '@storefront/design/overlays/Overlay';
import { PhoneWindow } from '@storefront/design/overlays/PhoneWindow';
import { Text } from '@storefront/design/text/Text';
import { ElevationValue } from '@storefront/design/theme/ElevationValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsDesktopWeb } from '../hooks/useIsDesktop';
import {
  MEDIA_SOURCE_DATA,
  MEDIA_SOURCE_IDS,
  type MediaSource,
  type MediaSourceId,
  UPLOAD_MEDIA_TITLE,
} from './mediaSources';

type ChooserProps = {
  visible: boolean;
  onRequestClose: () => void;
  onDismiss?: () => void;
  title?: string;
  /** The style of the backdrop. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The style of the card; set `top` or `bottom` to place it. */
  contentStyle?: StyleProp<ViewStyle>;
  sourceData?: readonly MediaSource[];
  /** A source without an action does nothing when pressed. */
  sourceAction: Partial<Record<MediaSourceId, () => void>>;
  handleUploadOptionSelect?: (id: MediaSourceId) => void;
};

/**
 * Lets the shopper choose between camera, gallery and files. On a computer there are only files, so their
 * picker opens at once.
 */
export function MediaSourceModal(props: ChooserProps) {
  const isDesktop = useIsDesktopWeb();
  if (!isDesktop) return <Chooser {...props} />;
  return props.visible && <Files onShow={props.sourceAction[MEDIA_SOURCE_IDS.gallery]} />;
}

function Files({ onShow }: { onShow?: () => void }) {
  useOnMount(() => onShow?.());
  return null;
}

function Chooser({
  visible,
  onRequestClose,
  onDismiss,
  title = UPLOAD_MEDIA_TITLE,
  style,
  testID,
  contentStyle,
  sourceData = MEDIA_SOURCE_DATA,
  sourceAction,
  handleUploadOptionSelect,
}: ChooserProps) {
  const { value } = useTheme();
  const { top, bottom } = StyleSheet.flatten(contentStyle) ?? {};
  const isPlaced = top !== undefined || bottom !== undefined;

  const choose = (id: MediaSourceId) => {
    const act = sourceAction[id];
    if (!act) return;
    act();
    handleUploadOptionSelect?.(id);
  };

  return (
    <PhoneWindow
      transparent
      statusBarTranslucent
      visible={visible}
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
    >
      <Overlay backgroundColor="primary" style={style} testID={testID} onPress={onRequestClose} />
      <View
        style={[
          styles.card,
          ElevationValue[4],
          { backgroundColor: value['color-background-primary'], borderColor: value['color-basic-5'] },
          !isPlaced && styles.atBottom,
          contentStyle,
        ]}
      >
        <View style={[styles.head, { backgroundColor: value['color-primary-light'] }]}>
          <Text category="b1" color="high" weight="bold" role="heading" numberOfLines={1}>
            {title}
          </Text>
        </View>
        <View style={styles.list}>
          {sourceData.map(source => (
            <MediaSourceItem key={source.id} source={source} onPress={() => choose(source.id)} />
          ))}
        </View>
      </View>
    </PhoneWindow>
  );
}

function MediaSourceItem({ source, onPress }: { source: MediaSource; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={source.name}
      testID={source.id}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <SvgIcon icon={source.svg} color="color-basic-60" />
      <Text category="s2" color="color-basic-100">
        {source.name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 16,
    right: 16,
    borderRadius: 16,
    borderWidth: 1,
    overflow: 'hidden',
  },
  atBottom: { bottom: 16 },
  head: { minHeight: 54, paddingTop: 18, paddingBottom: 8, paddingHorizontal: 20 },
  list: { justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 18, paddingVertical: 12, paddingHorizontal: 20 },
  pressed: { opacity: 0.6 },
});
