import { type ComponentProps, type CSSProperties, type FormEvent, useRef } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import type { DateTimePicker as NativePicker } from './DateTimePicker';
import { useIsInFront } from './useIsInFront';

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The format of the browser's fields, in local time. */
const TEXTS = {
  date: (at: Date) => [at.getFullYear(), twoDigits(at.getMonth() + 1), twoDigits(at.getDate())].join('-'),
  time: (at: Date) => [at.getHours(), at.getMinutes()].map(twoDigits).join(':'),
};

/** A dialog with the browser's own field. */
export function DateTimePicker({
  mode,
  value,
  title,
  minimumDate,
  maximumDate,
  minuteInterval,
  onConfirm,
  onCancel,
  testID,
}: ComponentProps<typeof NativePicker>) {
  const isInFront = useIsInFront();
  const field = useRef<HTMLInputElement>(null);
  const form = useRef<HTMLFormElement>(null);
  const isDate = mode === 'date';
  const textOf = TEXTS[mode];

  const confirm = (event: FormEvent) => {
    event.preventDefault();
    const text = field.current?.value;
    if (!text) return;
    onConfirm(new Date(isDate ? `${text}T00:00` : `${TEXTS.date(value)}T${text}`));
  };

  return (
    <Modal transparent visible={isInFront} onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <Pressable aria-label="Close" onPress={onCancel} style={StyleSheet.absoluteFill} />
        <View role="dialog" aria-label={title} testID={testID} style={styles.card}>
          <Text style={styles.title}>{title}</Text>
          <form ref={form} onSubmit={confirm}>
            <input
              ref={field}
              type={mode}
              aria-label={title}
              required
              defaultValue={textOf(value < minimumDate ? minimumDate : value)}
              min={textOf(minimumDate)}
              // For a date the limit is the whole day, whatever its time.
              max={isDate ? textOf(maximumDate) : undefined}
              step={isDate ? undefined : minuteInterval * 60}
              style={FIELD}
            />
          </form>
          <View style={styles.buttons}>
            <Pressable role="button" onPress={onCancel} hitSlop={8}>
              <Text style={styles.button}>Cancel</Text>
            </Pressable>
            <Pressable role="button" onPress={() => form.current?.requestSubmit()} hitSlop={8}>
              <Text style={styles.button}>OK</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const FIELD: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  padding: 12,
  fontFamily: 'system-ui, sans-serif',
  fontSize: 18,
  border: '1px solid #ccc',
  borderRadius: 8,
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0008' },
  card: { width: 300, maxWidth: '90%', gap: 20, padding: 24, borderRadius: 16, backgroundColor: '#fff' },
  title: { fontSize: 16, fontWeight: '500' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24 },
  button: { fontSize: 16, fontWeight: '500', padding: 4 },
});
