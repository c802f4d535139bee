import { ConfirmDialog } from '@storefront/ui-kit/widgets/ConfirmDialog';
import { CANCEL_ORDER } from '../copies';
import type { useCancelOrderUtil } from '../logic/useCancelOrderUtil';

const { TITLE, DESCRIPTION, PRIMARY_CTA, SECONDARY_CTA } = CANCEL_ORDER.MODAL;

type Props = { cancelling: ReturnType<typeof useCancelOrderUtil> };

/** Asks whether the order shall really be cancelled. */
export const CancelOrderDialog = ({ cancelling }: Props) => (
  <ConfirmDialog
    open={cancelling.showModal}
    onClose={cancelling.closeDialog}
    onMount={cancelling.dialogImpressionEvent}
    title={TITLE}
    description={DESCRIPTION}
    cancelBtnText={SECONDARY_CTA}
    onPressCancel={cancelling.closeDialog}
    continueBtnText={PRIMARY_CTA}
    onPressContinue={cancelling.onCancelPress}
    loading={cancelling.loading}
  />
);
