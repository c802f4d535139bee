import { passTime } from '@storefront/design/testing/passTime';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type HostInstance, View } from 'react-native';
import { InView } from './InView';
import { IOScrollView } from './IOScrollView';

jest.useFakeTimers();

// Tests lay nothing out: each view reports its own position, less the scroll offsets of page and strip.
const scrolled = { page: 0, strip: 0 };
const places: Record<string, () => [x: number, y: number, width: number, height: number]> = {
  page: () => [0, 0, 360, 600],
  strip: () => [0, 700 - scrolled.page, 360, 100],
  card: () => [400 - scrolled.strip, 700 - scrolled.page, 100, 100],
};
type Measure = HostInstance['measureInWindow'];
const measure =
  (id: string): Measure =>
  report =>
    report(...(places[id]?.() ?? [0, 0, 0, 0]));
(View.prototype as HostInstance).measureInWindow = function (this: { props: { testID: string } }, report) {
  measure(this.props.testID)(report);
} as Measure;

const place = (id: string) =>
  fireEvent(screen.getByTestId(id), 'layout', { currentTarget: { measureInWindow: measure(id) } });
const scroll = async (id: keyof typeof scrolled, offset: number) => {
  scrolled[id] = offset;
  await fireEvent.scroll(screen.getByTestId(id), { nativeEvent: { contentOffset: { y: offset } } });
  await passTime(200);
};

it('sees a card only when both its strip and the page show it', async () => {
  const onChange = jest.fn();
  await render(
    <IOScrollView testID="page">
      <IOScrollView testID="strip" horizontal>
        <InView testID="card" onChange={onChange} />
      </IOScrollView>
    </IOScrollView>,
  );
  await place('page');
  await place('strip');
  await passTime(200);

  await scroll('strip', 200);
  expect(onChange).not.toHaveBeenCalled();
  await scroll('page', 150);
  expect(onChange.mock.calls).toEqual([[true]]);
  await scroll('page', 180);
  await scroll('strip', 0);
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});

it('counts what comes within its reach', async () => {
  const onChange = jest.fn();
  scrolled.page = 0;
  await render(
    <IOScrollView testID="page">
      <InView testID="strip" reach={120} onChange={onChange} />
    </IOScrollView>,
  );
  await place('page');
  await scroll('page', 0);
  expect(onChange.mock.calls).toEqual([[true]]);
});

it('sees what has slid in with its sheet', async () => {
  const onChange = jest.fn();
  places.button = () => [0, 2000, 100, 40];
  await render(<InView testID="button" onChange={onChange} />);
  await passTime(200);
  expect(onChange).not.toHaveBeenCalled();
  places.button = () => [0, 500, 100, 40];
  await passTime(400);
  expect(onChange.mock.calls).toEqual([[true]]);
});
