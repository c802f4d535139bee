import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { DORIV_LOGO_ORANGE } from '@storefront/shell/constants/mediaIds';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Emoji } from '@storefront/ui-kit/media/Emoji';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';

const CHAT_EVENT = { category: SF_ANALYTICS_EVENT_NAMES.START_A_CHAT_CTA };

/** The footer of an open store's pages: a button to the chat, and the platform's name. */
export function ShopFooter() {
  const { value } = useTheme();
  const size = useScreenSize();
  const isLarge = size === ScreenSize.Large;
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;

  useEffect(() => Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.TALK_TO_US }), []);

  return (
    <View style={[styles.panel, { backgroundColor: value['color-basic-5'] }]}>
      {!isNew && (
        <View style={styles.title}>
          <Emoji id="chat_emoji" width={20} height={20} />
          <Text category="b1" weight="bold">
            Talk to us
          </Text>
        </View>
      )}
      <InView
        onChange={isInView => isInView && Analytics.impressionEvent(CHAT_EVENT)}
        style={[styles.contact, isNew && { marginTop: 8 }]}
      >
        <ContactCard />
        <View style={[styles.madeWith, isLarge && styles.row]}>
          <Text category="b1" weight="medium" color="text_Button_Disabled">
            Made With
          </Text>
          <CdnImage id={DORIV_LOGO_ORANGE} width={200} height={50} resizeMode="contain" />
        </View>
      </InView>
    </View>
  );
}

function ContactCard() {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const navigation = useNavigation<StorefrontNavigation>();
  const size = useScreenSize();
  const isLarge = size === ScreenSize.Large;
  const isNarrow = size === ScreenSize.Small || size === ScreenSize.Normal;

  const openChat = () => {
    // On a wide web page there is no room for the chat.
    if (isPlatform('web') && isLarge) return;
    Analytics.clickEvent(CHAT_EVENT);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.CONTACT, {
      content_category: META_PIXEL_CONTENT_CATEGORY.CHAT,
    });
    navigation.navigate('ChatConversation', { storeId });
  };
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: value['color-basic-0'], borderColor: value['color-basic-15'] },
        !isNarrow && styles.row,
        isLarge && styles.apart,
      ]}
    >
      <Text category="b1" color="color-basic-75" style={isNarrow && styles.centred}>
        Got any questions? Let's talk!
      </Text>
      <Button color="rn_dls_primary" onPress={openChat} style={isNarrow && styles.wideButton}>
        Contact Us
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    gap: 8,
    marginTop: isPlatform('web') ? -32 : -18,
    padding: 16,
    paddingBottom: 128,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  contact: { gap: 40 },
  card: { alignItems: 'center', gap: 12, padding: 16, borderWidth: 2, borderRadius: 20 },
  row: { flexDirection: 'row' },
  apart: { justifyContent: 'space-between' },
  centred: { textAlign: 'center' },
  wideButton: { width: 294, maxWidth: '100%' },
  madeWith: { alignItems: 'center', justifyContent: 'center', gap: 4 },
});
