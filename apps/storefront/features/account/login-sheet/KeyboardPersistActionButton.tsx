import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import type { ComponentProps } from 'react';
import { focusOnGlobalInput } from './globalInput';

/** A step's button; a press on it keeps a browser's keyboard open. */
export const KeyboardPersistActionButton = ({ onPress, ...rest }: ComponentProps<typeof ActionButton>) => (
  <ActionButton
    {...rest}
    onPress={event => {
      if (isPlatform('web')) {
        focusOnGlobalInput();
        event.preventDefault();
        event.stopPropagation();
      }
      onPress?.(event);
    }}
  />
);
