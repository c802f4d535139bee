import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from './useIsInFront';

type Props = {
  mode: 'date' | 'time';
  /** Shown at first. */
  value: Date;
  /** The phone's picker has none. */
  title: string;
  minimumDate: Date;
  maximumDate: Date;
  /** In minutes. */
  minuteInterval: 1 | 5 | 10 | 15 | 30;
  /** The day counts of a picked date, the time of day of a picked time. */
  onConfirm: (picked: Date) => void;
  onCancel: () => void;
  testID?: string;
};

/**
 * The phone's own picker; it is open as long as this is drawn, and its screen in front. The library's component would put an open one back to
 * its first value whenever the screen is drawn anew.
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
