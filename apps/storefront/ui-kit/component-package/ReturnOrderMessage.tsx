import { memo } from 'react';
import { ReturnOrderCard, type ReturnOrderProps } from './ReturnOrderCard';

/** The seller's view of a return message. */
export const ReturnOrderMessage = memo(function ReturnOrderMessage(props: ReturnOrderProps) {
  return (
    <ReturnOrderCard
      {...props}
      label={props.isPublisher ? 'Resolution:' : 'Issue:'}
      lineColor={props.isPublisher ? 'color-basic-75' : 'color-basic-0'}
    />
  );
});
