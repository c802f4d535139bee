import { SmartList } from '@fervola/components/SmartList';
import { Icon, IconType } from '@fervola/design/Icon';
import images from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { useHandleMenuClick } from '../useHandleMenuClick';
import { SectionTitle } from './SectionTitle';

type Widget = PageWidgetOf<'MenuMedia'>;
type Menu = NonNullable<NonNullable<Widget['mediaCards']>[number]>;
type File = NonNullable<NonNullable<Menu['files']>[number]>;
type Props = { menuSectionData: Widget; restaurantId?: string };

const filesOf = (menu: Menu): File[] => menu.files?.filter(file => file !== null) ?? [];

/** The restaurant's menus; a card opens the pages of all menus, at its own first one. */
export function MenuMediaSection({ menuSectionData, restaurantId }: Props) {
  const { title, mediaCards } = menuSectionData;
  const menus = useMemo(() => mediaCards?.filter(menu => menu !== null) ?? [], [mediaCards]);
  const allData = useMemo(() => menus.flatMap(filesOf), [menus]);
  return (
    <View style={styles.section}>
      <SectionTitle style={styles.title}>{title}</SectionTitle>
      <SmartList
        horizontal
        dataList={menus}
        dependencies={[allData]}
        parentContainerStyle={styles.cards}
        renderItem={({ item }) => <MenuCard menu={item} restaurantId={restaurantId} allData={allData} />}
      />
    </View>
  );
}

function MenuCard({ menu, restaurantId, allData }: { menu: Menu; restaurantId?: string; allData: File[] }) {
  const files = filesOf(menu);
  const { onMenuClick, showSearch } = useHandleMenuClick(allData, files[0]?.index ?? 0);
  const [imageFailed, setImageFailed] = useState(false);
  const count = files.length;
  const options = useMemo(() => ({ count }), [count]);
  const pages = useUpdatedLocalization('RESTAURANT-DETAIL.MENU.pages', options);

  function press() {
    const context = { restaurant_id: restaurantId, menuTag: menu.tag ? ` ${menu.tag}` : null };
    logClickEvent(EVENTS.FOOD_MENU_CLICK, {
      screen: LOG_SCREEN_NAME.RESTAURANT_DETAIL,
      context: JSON.stringify(context),
    });
    onMenuClick();
  }

  return (
    <View style={styles.card}>
      <TouchableOpacity
        testID="menuButton"
        accessibilityRole="button"
        accessibilityLabel={menu.tag || 'Menu'}
        activeOpacity={0.5}
        onPress={press}
        style={styles.page}
      >
        {imageFailed ? (
          <StaticImage imageSrc={images.menu_image_placeholder} imageStyle={styles.picture} />
        ) : (
          <Picture
            source={{ uri: formatCloudinaryUrl(files[0]?.url, 0, 0, false, true) }}
            resizeMode="cover"
            onError={() => setImageFailed(true)}
            style={styles.picture}
          />
        )}
        {showSearch && (
          <View style={styles.badge}>
            <Icon type={IconType.searchUnfilled} size={12} />
          </View>
        )}
      </TouchableOpacity>
      {!!menu.tag && (
        <Text variant="body_B2_Med" numberOfLines={1} style={styles.tag}>
          {menu.tag}
        </Text>
      )}
      <Text variant="body_B3_Reg" color="text_Low_Emphasis">{`${count} ${pages}`}</Text>
    </View>
  );
}

const { border_Secondary, background_Primary } = COLORS.light;
const WIDTH = 0.33 * SCREEN_WIDTH;

const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  title: { marginHorizontal: 16, marginBottom: 16 },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: { width: WIDTH },
  page: {
    width: WIDTH,
    height: 0.38 * SCREEN_WIDTH,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
  },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: background_Primary,
  },
  tag: { marginTop: 8 },
});
