import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ImageGalleryList } from '@storefront/ui-kit/media/gallery/ImageGalleryList';
import { DottedUnderlineText } from '@storefront/ui-kit/widgets/DottedUnderlineText';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT, ORDER_RETURN_CLOSE_RESOLUTIONS, RETURN_ORDER_LABELS } from '../copies';
import type { ResolutionDetails, ReturnOrderSubStatuses } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';

type RejectProps = {
  reason?: string;
  /** Seconds since the epoch. */
  rejectedAt?: number;
  additionalDetails?: string;
  showHeaderText?: boolean;
};

/** Why the seller didn't take an item back. */
export function ReturnOrderRejectDetails({
  reason = '',
  rejectedAt,
  additionalDetails,
  showHeaderText = true,
}: RejectProps) {
  if (!rejectedAt) return null;
  return (
    <View style={styles.column}>
      {showHeaderText && (
        <View style={styles.row}>
          <SvgIcon icon="CrossFilled" width={16} height={16} color="color-basic-60" />
          <Text category="b2">
            {`${RETURN_ORDER_LABELS.REJECTED_REQUEST} ${convertToReadableDateAndTime(rejectedAt, DATE_FORMAT)}`}
          </Text>
        </View>
      )}
      {reason !== '' && (
        <RequestBox>
          <Labelled label={RETURN_ORDER_LABELS.REASON_FOR_REJECTION}>
            <Text category="b2">{reason}</Text>
          </Labelled>
          {!!additionalDetails && <AdditionalDetails text={`"${additionalDetails}"`} />}
        </RequestBox>
      )}
    </View>
  );
}

type CloseProps = {
  subStatus?: ReturnOrderSubStatuses;
  closedAtEpoch?: number;
  resolutionDetails?: ResolutionDetails;
  showHeaderText?: boolean;
};

/** The outcome of a return request. */
export function ReturnOrderCloseDetails({
  subStatus,
  closedAtEpoch,
  resolutionDetails,
  showHeaderText = true,
}: CloseProps) {
  if (!subStatus) return null;
  const { details, images, resolutionType, tracking, partnerName } = resolutionDetails ?? {};
  return (
    <View style={styles.column}>
      {showHeaderText && (
        <View style={styles.row}>
          <SvgIcon icon="TickFilled" width={16} height={16} color="color-positive-500" />
          <Text category="b2">
            {`${RETURN_ORDER_LABELS.CLOSED_REQUEST} ${convertToReadableDateAndTime(closedAtEpoch, DATE_FORMAT)}`}
          </Text>
        </View>
      )}
      <RequestBox>
        {resolutionDetails &&
          (subStatus === 'EXCHANGED' ? (
            <ExchangeDetails tracking={tracking} partnerName={partnerName} details={details} />
          ) : (
            <RefundDetails details={details} images={images} type={resolutionType} />
          ))}
      </RequestBox>
    </View>
  );
}

type ExchangeProps = Pick<ResolutionDetails, 'tracking' | 'partnerName' | 'details'> & {
  onCopy?: () => void;
};

export function ExchangeDetails({ tracking, partnerName, details, onCopy }: ExchangeProps) {
  const { SENT_AN_EXCHANGE, RESOLUTION } = RETURN_ORDER_LABELS;
  return (
    <View style={styles.exchange}>
      <Labelled label={RESOLUTION}>
        <Text category="b2" weight="bold">
          {partnerName ? `${SENT_AN_EXCHANGE} ${partnerName}` : ORDER_RETURN_CLOSE_RESOLUTIONS.EXCHANGE}
        </Text>
      </Labelled>
      {!!tracking && (
        <View style={styles.row}>
          <DottedUnderlineText category="b2" color="color-basic-100" underlineColor="color-basic-60">
            {tracking}
          </DottedUnderlineText>
          <SvgIcon
            icon="CopyOutline"
            width={16}
            height={16}
            onPress={onCopy}
            accessibilityLabel="Copy"
            hitSlop={12}
          />
        </View>
      )}
      {!!details && <AdditionalDetails text={details} style={styles.later} />}
    </View>
  );
}

type RefundProps = Pick<ResolutionDetails, 'details' | 'images'> & {
  type?: ResolutionDetails['resolutionType'];
};

const MOST_IMAGES = isPlatform('web') ? 10 : undefined;

export const RefundDetails = ({ details, images = [], type }: RefundProps) => (
  <View style={styles.refund}>
    {images.length > 0 && (
      <View style={styles.pictures}>
        <ImageGalleryList images={images} imagesVisible={MOST_IMAGES} />
      </View>
    )}
    <View style={[styles.column, styles.wide]}>
      <Labelled label={RETURN_ORDER_LABELS.RESOLUTION}>
        <Text category="b2" weight="medium">
          {type && ORDER_RETURN_CLOSE_RESOLUTIONS[type]}
        </Text>
      </Labelled>
      {!!details && <AdditionalDetails text={details} />}
    </View>
  </View>
);

function RequestBox({ children }: { children?: ReactNode }) {
  const { value } = useTheme();
  return (
    <View
      style={[
        styles.column,
        styles.box,
        { borderColor: value['color-basic-15'], backgroundColor: value['color-basic-5'] },
      ]}
    >
      {children}
    </View>
  );
}

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View>
    <Text category="b3" color="medium">
      {label}
    </Text>
    {children}
  </View>
);

const AdditionalDetails = ({ text, style }: { text: string; style?: { marginTop: number } }) => (
  <View style={style}>
    <Labelled label={RETURN_ORDER_LABELS.ADDITIONAL_DETAILS}>
      <Text category="b2" style={styles.italic}>
        {text}
      </Text>
    </Labelled>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  wide: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: { padding: 12, borderWidth: 1, borderRadius: 8 },
  exchange: { gap: 4 },
  later: { marginTop: 12 },
  refund: { flexDirection: 'row', gap: 12 },
  pictures: { marginTop: 8 },
  italic: { fontStyle: 'italic' },
});
