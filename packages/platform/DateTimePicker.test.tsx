import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { DateTimePicker } from './DateTimePicker';

it('opens the phone’s picker once, however often the screen is drawn', async () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const confirmed: string[] = [];
  const pickerOf = (drawing: string) => (
    <DateTimePicker
      mode="time"
      value={new Date()}
      title="When"
      minimumDate={new Date()}
      maximumDate={new Date()}
      minuteInterval={5}
      onConfirm={() => confirmed.push(drawing)}
      onCancel={() => {}}
    />
  );
  const { rerender, unmount } = await render(pickerOf('first'));
  await rerender(pickerOf('second'));
  expect(open).toHaveBeenCalledTimes(1);

  open.mock.calls[0]?.[0].onValueChange?.({} as never, new Date());
  expect(confirmed).toEqual(['second']);
  await unmount();
  expect(DateTimePickerAndroid.dismiss).toHaveBeenCalledWith('time');
});
