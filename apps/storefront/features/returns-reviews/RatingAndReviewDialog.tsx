import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Modal } from '@storefront/design/overlays/Modal';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { lazyScreen } from '@storefront/navigation/lazyScreen';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { RatingRequest } from './data/ratingAndReviewDialog';
import { REVIEW_EVENTS } from './events';

const Form = lazyScreen(() => import('./components/RatingAndReviewForm'), 'RatingAndReviewForm');

type Props = RatingRequest & { close: () => void };

export const RatingAndReviewDialog = (props: Props) => (
  <Modal
    showModal
    setShowModal={props.close}
    modalStyles={{ modalBodyStyle: styles.body }}
    component={<Content {...props} />}
  />
);

function Content({ ratingCount, orderId, storeId, orderKey, close }: Props) {
  const { value } = useTheme();

  useEffect(
    () => Analytics.impressionEvent({ category: REVIEW_EVENTS.MODAL, context: { storeId, orderId } }),
    [storeId, orderId],
  );

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={close}
        style={[styles.close, { backgroundColor: value['color-basic-5'] }]}
      >
        <SvgIcon icon="Close" width={14} height={14} color="color-basic-45" />
      </Pressable>
      <Form
        defaultRating={ratingCount}
        orderId={orderId}
        storeId={storeId}
        orderKey={orderKey}
        formSubmit={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: {
    width: 600,
    maxWidth: 600,
    height: 630,
    maxHeight: '100%',
    padding: SpacingValue['space-xx-large'],
    borderRadius: 24,
  },
  close: {
    alignSelf: 'flex-end',
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
});
