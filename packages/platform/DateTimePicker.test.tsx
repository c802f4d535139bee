import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { DateTimePicker } from './DateTimePicker';
import { OuterScreenContext } from './useIsInFront';

it('opens the phone’s picker once, however often the screen is drawn, and closes it when another is in front', async () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const confirmed: string[] = [];
  const pickerOf = (drawing: string, isInFront = true) => (
    <OuterScreenContext value={{ isInFront: () => isInFront, follow: () => () => {} }}>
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
    </OuterScreenContext>
  );
  const { rerender } = await render(pickerOf('first'));
  await rerender(pickerOf('second'));
  expect(open).toHaveBeenCalledTimes(1);

  open.mock.calls[0]?.[0].onValueChange?.({} as never, new Date());
  expect(confirmed).toEqual(['second']);
  await rerender(pickerOf('third', false));
  expect(DateTimePickerAndroid.dismiss).toHaveBeenCalledWith('time');
});
