import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from './useIsInFront';

type Props = {
  mode: 'date' | 'time';
  /** The date that shows at first. */
  value: Date;
  /** Only for browsers, as the phone's picker has no title. */
  title: string;
  minimumDate: Date;
  maximumDate: Date;
  /** In minutes. */
  minuteInterval: 1 | 5 | 10 | 15 | 30;
  /** For a date only the picked day counts, for a time only the time of day. */
  onConfirm: (picked: Date) => void;
  onCancel: () => void;
  testID?: string;
};

/**
 * Opens the phone's own picker while this is mounted and its screen in front. Not the library's component,
 * which resets an open picker to its first value whenever the screen is drawn again.
 */
export function DateTimePicker({ mode, title, onConfirm, onCancel, ...rest }: Props) {
  const isInFront = useIsInFront();
  const confirm = useEffectEvent(onConfirm);
  const cancel = useEffectEvent(onCancel);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...rest,
      mode,
      display: 'spinner',
      onValueChange: (_, picked) => confirm(picked),
      onDismiss: () => cancel(),
    }),
  );

  useEffect(() => {
    if (!isInFront) return;
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode, isInFront]);

  return null;
}
