import { LinearGradient } from '@platform/LinearGradient';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_SITE_DOMAIN, SELLER_APP_LINKS } from '@storefront/shell/constants/addresses';
import { DORIV_LOGO_ORANGE } from '@storefront/shell/constants/mediaIds';
import { DORIV_SHARE_TEXT, DORIV_SITE } from '@storefront/shell/constants/shareTexts';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { getMobileOperatingSystem } from '@storefront/ui-kit/feedback/userAgent';
import { useShareCheckForInApp } from '@storefront/ui-kit/feedback/useShareCheckForInApp';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStoreInfo } from '../data/StoreContext';
import { OVERLAY_EVENTS } from './events';

const HEADER = {
  TITLE: 'The platform of choice for Businesses & Creators',
  SUBTITLE_PREFIX: 'Loved',
  SUBTITLE_SUFFIX: 'by 65k+ entrepreneurs',
};
const CONTENT = {
  TITLE: `Get your ${DORIV_SITE_DOMAIN} today`,
  SUBTITLE: '@ 0% commissions',
  LIST: [
    { title: 'Enhanced Link-in-Bio', subtitle: 'Instagram, whatsapp, youtube all in one' },
    { title: 'Sell anything', subtitle: 'Cakes, Consultations, T-Shirts, PDFs' },
    { title: 'Increase Repeats', subtitle: 'Engage using Brenzo App' },
  ],
};
const CTA = { title: 'Download app', subtitle: '& get started in minutes !' };
const GRADIENT_COLORS = ['#F6E1E1', '#FFF5EF', '#FFF'] as const;
const GRADIENT_LOCATIONS_START = { x: 0, y: 1 };
const GRADIENT_LOCATIONS_END = { x: 0, y: 0 };

const sellerAppLink = () => {
  const isIos = isPlatform('web') ? getMobileOperatingSystem() === 'IOS' : isPlatform('ios');
  return isIos ? SELLER_APP_LINKS.ios : SELLER_APP_LINKS.android;
};

/** The platform's offer to sellers, with a link to their app. */
export function DownloadModalContent({ closeModal }: { closeModal: () => void }) {
  const { value } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isLarge = useIsDesktop();
  const label = useStoreInfo(false)?.storeId;
  const openLink = useLinking();
  const share = useShareCheckForInApp();

  useEffect(() => {
    Analytics.impressionEvent({ category: OVERLAY_EVENTS.DOWNLOAD_APP, label });
    Analytics.impressionEvent({ category: OVERLAY_EVENTS.REFER, label });
  }, [label]);

  const download = () => {
    Analytics.clickEvent({ category: OVERLAY_EVENTS.DOWNLOAD_APP, label });
    openLink(sellerAppLink());
  };
  const refer = () => {
    share({ message: DORIV_SHARE_TEXT }, undefined, DORIV_SITE);
    Analytics.clickEvent({ category: OVERLAY_EVENTS.REFER, label });
  };

  return (
    <LinearGradient
      colors={GRADIENT_COLORS}
      start={GRADIENT_LOCATIONS_START}
      end={GRADIENT_LOCATIONS_END}
      style={[{ paddingTop: SpacingValue['space-small'] + top }, isLarge ? styles.large : styles.page]}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          onPress={closeModal}
          style={[styles.back, { backgroundColor: value['color-basic-0'] }]}
        >
          <SvgIcon icon="ArrowLeft" color="color-basic-75" />
        </Pressable>
        <CdnImage id={DORIV_LOGO_ORANGE} width={200} height={50} resizeMode="contain" />
        <Text category="header_H4_Black" accessibilityRole="header" style={styles.title}>
          {HEADER.TITLE}
        </Text>
        <View style={styles.loved}>
          <Text>{HEADER.SUBTITLE_PREFIX}</Text>
          <SvgIcon icon="HeartFilled" width={16} height={16} color="color-primary" />
          <Text>{HEADER.SUBTITLE_SUFFIX}</Text>
        </View>
        <CdnImage id="static-assets/arrow" width={50} height={100} resizeMode="contain" />
        <Text category="header_H3_Black" style={styles.centred}>
          {CONTENT.TITLE}
        </Text>
        <Text weight="bold" color="color-primary">
          {CONTENT.SUBTITLE}
        </Text>
        <CdnImage id="static-assets/activity-page/underline.png" width={150} height={4} />
        {CONTENT.LIST.map(({ title, subtitle }) => (
          <View key={title} style={styles.point}>
            <SvgIcon icon="TickFilled" color="color-positive" />
            <Text weight="bold">{title}</Text>
            <Text style={styles.centred}>{subtitle}</Text>
          </View>
        ))}
      </ScrollView>
      <View
        style={[
          styles.actions,
          { paddingBottom: Math.max(bottom, 16), backgroundColor: value['color-basic-0'] },
        ]}
      >
        <Button color="rn_dls_primary" disableElevation onPress={download} style={styles.download}>
          <View style={styles.label}>
            <Text weight="bold" color="color-basic-0">
              {CTA.title}
            </Text>
            <Text category="b3" color="primary_Sub">
              {CTA.subtitle}
            </Text>
          </View>
        </Button>
        <Text weight="bold" accessibilityRole="button" onPress={refer} style={styles.refer}>
          Refer{' '}
          <Text weight="bold" color="color-primary">
            Doriv
          </Text>{' '}
          to someone you know
        </Text>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  large: { height: 540, borderRadius: 16, overflow: 'hidden' },
  content: { alignItems: 'center', gap: 8, paddingBottom: 16 },
  back: {
    alignSelf: 'flex-start',
    width: 40,
    height: 40,
    marginLeft: 16,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { maxWidth: '60%', textAlign: 'center' },
  centred: { textAlign: 'center' },
  loved: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  point: { alignItems: 'center', marginTop: 16 },
  actions: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  download: { width: '100%', height: 56, borderRadius: 28 },
  label: { alignItems: 'center' },
  refer: { paddingVertical: 8, textAlign: 'center' },
});
