import { memo } from 'react';
import { ReturnOrderCard, type ReturnOrderProps } from './ReturnOrderCard';

/** The shopper's view of a return message. */
export const ConsumerReturnOrderMessage = memo(function ConsumerReturnOrderMessage(props: ReturnOrderProps) {
  return (
    <ReturnOrderCard
      {...props}
      label={props.isPublisher ? 'Issue:' : 'Resolution:'}
      lineColor="color-basic-75"
    />
  );
});
