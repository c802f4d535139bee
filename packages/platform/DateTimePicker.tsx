import NativePicker from '@react-native-community/datetimepicker';

type Props = {
  mode: 'date' | 'time';
  /** Shown at first. */
  value: Date;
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

/** The phone's own picker; it is open as long as it is drawn. */
export const DateTimePicker = ({ onConfirm, onCancel, ...rest }: Props) => (
  <NativePicker
    {...rest}
    display="spinner"
    onValueChange={(_, picked) => onConfirm(picked)}
    onDismiss={onCancel}
  />
);
