import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { StyleSheet, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';

/** The store's address and contact details. */
export function StoreContactDetails() {
  const { address, settings } = useStoreInfo();
  const openLink = useLinking();
  const { mobile, showBusinessNumber, email, workingHours } = settings;
  const contact = (scheme: 'tel' | 'mailto', name: string) => () => {
    const { MOBILE, EMAIL } = META_PIXEL_CONTENT_CATEGORY;
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.CONTACT, {
      content_name: name,
      content_category: scheme === 'tel' ? MOBILE : EMAIL,
    });
    openLink(`${scheme}:${name}`);
  };

  return (
    <View style={styles.rows}>
      {address?.address ? <ContactText icon="Location" text={address.address} selectable /> : null}
      {showBusinessNumber && mobile ? (
        <ContactText icon="Phone" text={mobile} onPress={contact('tel', mobile)} />
      ) : null}
      {email ? <ContactText text={email} onPress={contact('mailto', email)} /> : null}
      {workingHours ? <ContactText icon="Timer" text={workingHours} /> : null}
    </View>
  );
}

/** An e-mail address has an at sign instead of an icon. */
type ContactProps = { icon?: IconName; text: string; selectable?: boolean; onPress?: () => void };

const ContactText = ({ icon, text, selectable, onPress }: ContactProps) => (
  <View style={styles.row}>
    {icon ? (
      <SvgIcon icon={icon} width={16} height={16} color="color-basic-60" />
    ) : (
      <Text
        category="b2"
        weight="bold"
        color="color-basic-60"
        importantForAccessibility="no"
        style={styles.at}
      >
        @
      </Text>
    )}
    <Text
      category="b2"
      color={onPress ? 'color-primary' : 'color-basic-60'}
      selectable={selectable}
      accessibilityRole={onPress && 'link'}
      onPress={onPress}
      style={styles.text}
    >
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  at: { width: 16, textAlign: 'center' },
  text: { flexShrink: 1 },
});
