import { Share } from 'react-native';

type Content = {
  message: string;
  subject?: string;
  onShareDismiss?: () => void;
  onShareSuccess?: (activityType?: string) => void;
  onShareError?: (message: string) => void;
};

/** Offers a text to the phone's other apps. Never fails: `onShareError` hears of it. */
export async function openShareSheet({
  message,
  subject = '',
  onShareDismiss,
  onShareSuccess,
  onShareError,
}: Content) {
  try {
    const result = await Share.share({ message }, { subject });
    if (result.action === Share.dismissedAction) onShareDismiss?.();
    else onShareSuccess?.(result.activityType ?? undefined);
  } catch (error) {
    onShareError?.((error as Error).message);
  }
}
