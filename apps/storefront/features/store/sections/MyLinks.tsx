import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { hasHttpUrlScheme } from '@storefront/ui-kit/media/mediaIds';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { ReadMoreText } from '@storefront/ui-kit/widgets/ReadMoreText';
import { memo, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TYPE_ICON_MAP } from '../constants';
import { useStoreInfo } from '../data/StoreContext';
import { type StoreLink, useFetchStoreLinks } from '../data/StoreLinks';
import { useGetProducts } from '../data/useGetProducts';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { TEST_IDS_SF } from '../testIds';
import { SectionHeading } from './SectionHeading';

/** The number of links in a folded list. */
const MIN_LINKS = 3;
const TEXT_MAX_COUNT = 36;
const LOGO_SIZE = isPlatform('web') ? 56 : 44;

type Props = { toggleViewType: (viewType: 'catalog') => void };

/** The seller's other pages on the web; suspends until the links have loaded. */
export const MyLinks = memo(function MyLinks({ toggleViewType }: Props) {
  const { coupons } = useStoreInfo();
  const { socialLinks } = useFetchStoreLinks();
  const hasProducts = useGetProducts().length > 0;
  const links = useMemo(
    () => [...socialLinks].sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0)),
    [socialLinks],
  );
  // Unfolded when the links are all that the store shows, and it stays so.
  const fitsWhole = !hasProducts || links.length <= MIN_LINKS;
  const [isUnfolded, setIsUnfolded] = useState(fitsWhole);
  if (fitsWhole && !isUnfolded) setIsUnfolded(true);

  const showCatalog = useEffectEvent(() => toggleViewType('catalog'));
  useEffect(() => {
    if (!links.length) showCatalog();
  }, [links.length]);

  if (!links.length) return coupons?.length ? <View style={styles.spacer} /> : null;
  return (
    <View style={styles.section}>
      <SectionHeading title="my links" />
      <View style={styles.links}>
        {(isUnfolded ? links : links.slice(0, MIN_LINKS)).map((link, index) => (
          <LinkRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two links may have one title, and one address
            key={`${link.title} ${index}`}
            link={link}
            testID={`${TEST_IDS_SF.MY_LINK_PREFIX}-${index}`}
          />
        ))}
      </View>
      {!fitsWhole && (
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => setIsUnfolded(!isUnfolded)}
          style={({ pressed }) => [styles.fold, pressed && styles.pressed]}
        >
          <Text category="btn4" color="background_Button_Primary">
            {isUnfolded ? 'See less' : 'See more'}
          </Text>
          <SvgIcon
            icon={isUnfolded ? 'ArrowUp' : 'ArrowDown'}
            width={12}
            height={12}
            color="background_Button_Primary"
          />
        </Pressable>
      )}
    </View>
  );
});

function LinkRow({ link: { title, url, logo, type }, testID }: { link: StoreLink; testID: string }) {
  const { value } = useTheme();
  const openLink = useLinking();
  const icon = type && TYPE_ICON_MAP[type];
  const event = {
    category: SF_ANALYTICS_EVENT_NAMES.MY_LINKS_WIDGET,
    context: { title, url, hasImage: Boolean(logo) },
  };
  const open = () => {
    Analytics.clickEvent(event);
    openLink(hasHttpUrlScheme(url) ? url.trim() : `http://${url.trim()}`);
  };
  return (
    <InView
      onChange={isInView => isInView && Analytics.impressionEvent(event)}
      testID={testID}
      style={[styles.row, { backgroundColor: value['color-primary-25'] }]}
    >
      <View style={styles.logo}>
        {logo ? (
          <CdnImage id={logo} width={LOGO_SIZE} height={LOGO_SIZE} isImageKitEnabled />
        ) : (
          icon && <SvgIcon icon={icon as IconName} width={24} height={24} color="color-primary" />
        )}
      </View>
      <Pressable
        accessibilityRole="link"
        onPress={open}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text category="b1" weight="bold">
          {title}
        </Text>
        <ReadMoreText
          text={url}
          maxLengthCount={TEXT_MAX_COUNT}
          canHideCTA
          textProps={{ category: 'b3', weight: 'medium', color: 'text_High_Emphasis' }}
        />
      </Pressable>
    </InView>
  );
}

const styles = StyleSheet.create({
  spacer: { height: 24 },
  section: { gap: 16, marginTop: isPlatform('web') ? 0 : 16, paddingHorizontal: 16, paddingBottom: 16 },
  links: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  link: { flex: 1, gap: 2 },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  pressed: { opacity: 0.6 },
});
