import { Dialog } from '@storefront/design/overlays/Dialog';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NOTHING_TYPED, type TypedFields } from '../../logic/completion';
import { AddressHeading } from '../AddressHeading';
import { MissingFields } from '../MissingFields';

type Props = Pick<ComponentProps<typeof MissingFields>, 'showPincode' | 'showCity' | 'showState'> & {
  open: boolean;
  setOpen: (open: boolean) => void;
  /** The address in one line, and its name. */
  streetAddress: string;
  annotation: string;
  onCtaPress: (typed: TypedFields) => void;
};

/** Asks for the missing details of a chosen address. Typed text stays while the dialog is closed. */
export function AddressMissingFieldDialog({
  open,
  setOpen,
  streetAddress,
  annotation,
  onCtaPress,
  ...asked
}: Props) {
  const [typed, setTyped] = useState(NOTHING_TYPED);
  return (
    <Dialog open={open} onClose={() => setOpen(false)} style={styles.dialog}>
      <DialogContent>
        <Card style={styles.card}>
          <AddressHeading
            icon={annotation === 'Home' ? 'Home' : 'Location'}
            title={annotation}
            text={streetAddress}
          />
          <MissingFields {...asked} typed={typed} onType={setTyped} onContinue={() => onCtaPress(typed)} />
        </Card>
      </DialogContent>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: { width: 600, backgroundColor: 'transparent' },
  card: { gap: 16 },
});
