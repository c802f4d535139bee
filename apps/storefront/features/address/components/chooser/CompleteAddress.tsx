import { setAddressStorageMeta } from '../../data/addressStorage';
import { withCompletion } from '../../data/completeAddress';
import { displayAddressNameAndIcon } from '../../data/displayAddressNameAndIcon';
import type { SavedAddress } from '../../data/UserAddresses';
import { useCompleteAddress } from '../../data/useCompleteAddress';
import { completionOfTyped, missingIn } from '../../logic/completion';
import { AddressMissingFieldDialog } from './AddressMissingFieldDialog';

type Props = {
  address: SavedAddress;
  open: boolean;
  setOpen: (open: boolean) => void;
  onComplete: (address: SavedAddress) => void;
};

/** Asks for the missing details of an address, and stores them for the next time. */
export function CompleteAddress({ address, open, setOpen, onComplete }: Props) {
  return (
    <AddressMissingFieldDialog
      {...missingIn(address)}
      open={open}
      setOpen={setOpen}
      streetAddress={useCompleteAddress(address)}
      annotation={displayAddressNameAndIcon(address).addressTag}
      onCtaPress={async typed => {
        const completion = completionOfTyped(address, typed);
        // Stored first, as whoever gets the address reads it at once.
        await setAddressStorageMeta({ [address.id]: completion });
        setOpen(false);
        onComplete(withCompletion(address, completion));
      }}
    />
  );
}
