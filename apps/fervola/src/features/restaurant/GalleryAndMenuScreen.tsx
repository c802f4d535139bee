import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { type GalleryBaseQuery, useGalleryBaseQuery } from '@fervola/graphql/generated/galleryBase';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { unMountActivityForced } from '@fervola/shell/host/hostBridge';
import { canGoBack, goBack } from '@fervola/shell/navigation';
import { useScreenBackButton } from '@fervola/shell/useBackButton';
import { Button } from '@foundation/buttons/Button';
import { useCallback, useMemo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GalleryGrid } from './components/GalleryGrid';
import { GalleryShimmer } from './GalleryShimmer';
import type { MediaFile } from './ImageViewModal';
import { useHandleMenuClick } from './useHandleMenuClick';

type Album = { title?: string | null; files?: readonly (MediaFile | null)[] | null };
type Props = {
  route: {
    params?: {
      restaurantID?: string;
      /** Any text opens the menu. */
      viewMenu?: string;
      /** The menu's pages, if the previous page had them. */
      mediaCards?: readonly (Album | null)[] | null;
      title?: string;
      subtitle?: string;
    };
  };
};
type Widget = NonNullable<NonNullable<NonNullable<GalleryBaseQuery['galleryBase']>['data']>[number]>;

const { GALLERY, MENU } = LOG_SCREEN_NAME;

const lastOf = <Name extends Widget['__typename']>(data: GalleryBaseQuery | undefined, name: Name) =>
  data?.galleryBase?.data?.findLast(widget => widget?.__typename === name) as
    | Extract<Widget, { __typename: Name }>
    | undefined;
const presentIn = (albums?: readonly (Album | null)[] | null) =>
  albums?.filter(album => album !== null) ?? [];

/** A restaurant's photos, by album, or the pages of its menu. */
export function GalleryAndMenuScreen({ route: { params = {} } }: Props) {
  const { restaurantID = '', viewMenu, mediaCards: given, title = '', subtitle } = params;
  const isMenu = !!viewMenu || !!given?.[0];
  const screen = isMenu ? MENU : GALLERY;
  const restaurantId = String(restaurantID);
  const { data, loading, error, refetch } = useGalleryBaseQuery({
    variables: { restaurantId },
    skip: !!given?.length,
  });
  usePageLoadLogging(screen, data, error);

  const gallery = lastOf(data, 'GalleryMedia');
  const menu = lastOf(data, 'MenuMedia');
  const albums = presentIn(gallery?.mediaCards);
  const menus = useMemo(() => presentIn(given?.length ? given : menu?.mediaCards), [given, menu]);
  const [selected, setSelected] = useState<Album>();
  const album = selected && albums.includes(selected) ? selected : albums[0];
  const menuFiles = useMemo(
    () => menus.flatMap(({ files }) => files?.filter(file => file !== null) ?? []),
    [menus],
  );
  const { onMenuClick } = useHandleMenuClick(menuFiles, 0);

  const leave = useCallback(() => {
    if (canGoBack()) goBack();
    else if (AppGlobals.isNativeNavigated) unMountActivityForced();
    logClickEvent(EVENTS.BACK_CLICK, { screen, context: restaurantId });
  }, [screen, restaurantId]);
  useScreenBackButton(leave);

  if (loading) return <GalleryShimmer />;
  if (error) return <ErrorComponent hasBackButton handleClick={() => refetch().catch(() => {})} />;

  const heading = isMenu
    ? { title: menu?.title || title, subtitle: menu?.description || subtitle }
    : { title: gallery?.type, subtitle: gallery?.description };

  function openMenu() {
    onMenuClick();
    logClickEvent(EVENTS.VIEW_MENU_CLICK, { screen: GALLERY, context: restaurantId });
  }

  return (
    <FvPageWrapper
      safeAreaEdges={['top']}
      showAppBar
      appBarProps={{
        fillColor: 'text_Highest_Emphasis',
        onBackIconPress: leave,
        centerComponent: <Heading {...heading} />,
        parentContainerStyle: styles.bar,
      }}
    >
      <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      {!isMenu && (
        <AlbumTabs
          albums={albums}
          selected={album}
          onSelect={(next, index) => {
            setSelected(next);
            logClickEvent(EVENTS.GALLERY_TAB_CLICK, {
              screen: GALLERY,
              position: index + 1,
              context: restaurantId,
            });
          }}
        />
      )}
      <GalleryGrid
        data={(isMenu ? menus[0] : album)?.files}
        type={isMenu ? WIDGET_TYPE.MenuMedia : WIDGET_TYPE.GalleryMedia}
        restaurantId={restaurantId}
      />
      {!isMenu && menus.length > 0 && <MenuButton onPress={openMenu} />}
    </FvPageWrapper>
  );
}

const Heading = ({ title, subtitle }: { title?: string | null; subtitle?: string | null }) => (
  <View style={styles.heading}>
    <Text testID="appbar-title" variant="body_B1_Bold" accessibilityRole="header" numberOfLines={1}>
      {title}
    </Text>
    {/* Drawn even when empty, so that the bar keeps its height. */}
    <Text testID="appbar-subtitle" variant="body_B3_Med" numberOfLines={1}>
      {subtitle || ' '}
    </Text>
  </View>
);

type TabsProps = { albums: Album[]; selected?: Album; onSelect: (album: Album, index: number) => void };

const AlbumTabs = ({ albums, selected, onSelect }: TabsProps) => (
  <ScrollView
    testID="tab-container"
    role="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.tabRow}
    contentContainerStyle={styles.tabs}
  >
    {albums.map((album, index) => {
      const isSelected = album.title === selected?.title;
      return (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two albums may have the same title.
          key={`${album.title}${index}`}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(album, index)}
        >
          <Text
            testID={`tabs-title${index}`}
            variant={isSelected ? 'body_B1_Bold' : 'body_B1_Reg'}
            color={isSelected ? COLORS.custom.orange : 'text_Highest_Emphasis'}
            style={styles.tab}
          >
            {album.title}
          </Text>
          {isSelected && <View testID="selected-tab-underline" style={styles.underline} />}
        </Pressable>
      );
    })}
  </ScrollView>
);

function MenuButton({ onPress }: { onPress: () => void }) {
  const { VIEW_MENU: label } = useUpdatedLocalization('RESTAURANT-DETAIL.MENU');
  const { bottom } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[styles.menu, { bottom: 30 + bottom }]}>
      <Button variant="primary" buttonSize="large" onPress={onPress}>
        {label}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: 16 },
  heading: { flex: 1 },
  tabRow: { flexGrow: 0, flexShrink: 0, marginBottom: 8 },
  tabs: { gap: 24, paddingHorizontal: 16 },
  tab: { paddingVertical: 10 },
  underline: {
    height: 5,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: COLORS.custom.orange,
  },
  menu: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
});
