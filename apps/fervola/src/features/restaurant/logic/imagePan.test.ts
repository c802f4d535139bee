import { createImagePan, type PanBox } from './imagePan';

const fitted: PanBox = {
  cropWidth: 400,
  cropHeight: 700,
  imageWidth: 400,
  imageHeight: 300,
  pinchToZoom: true,
  enableDoubleClickZoom: true,
  minScale: 0.6,
  maxScale: 3,
};
const finger = (dx: number, dy = 0) => ({ touches: [{ pageX: 200 + dx, pageY: 350 + dy }], dx, dy });
const fingers = (apart: number) => ({
  touches: [
    { pageX: 200 - apart / 2, pageY: 350 },
    { pageX: 200 + apart / 2, pageY: 350 },
  ],
  dx: 0,
  dy: 0,
});

/** A picture that a double tap has enlarged to twice its size. */
function enlarged(box = fitted) {
  const pan = createImagePan();
  pan.start(finger(0), box, 1000);
  pan.end(box);
  pan.start(finger(0), box, 1100);
  pan.end(box);
  return pan;
}

it('zooms with a double tap, and back with another', () => {
  const pan = enlarged();
  expect(pan.transform).toEqual({ x: 0, y: 0, scale: 2 });
  // The third of three taps counts as a first one again.
  expect(pan.start(finger(0), fitted, 1200)).toBe(false);
  expect(pan.start(finger(0), fitted, 1300)).toBe(true);
  expect(pan.transform).toEqual({ x: 0, y: 0, scale: 1 });
});

it.each([
  ['taps 200 ms apart', 1200, fitted],
  ['a picture without zoom', 1100, { ...fitted, enableDoubleClickZoom: false }],
])('leaves the size alone after %s', (_, secondTap, box) => {
  const pan = createImagePan();
  pan.start(finger(0), box, 1000);
  expect(pan.start(finger(0), box, secondTap)).toBe(false);
  expect(pan.transform.scale).toBe(1);
});

it('gives a drag to the pager when the picture fits, from the second move on', () => {
  const pan = createImagePan();
  pan.start(finger(0), fitted, 0);
  expect([10, 30, 90].map(dx => pan.move(finger(dx, dx), fitted))).toEqual([undefined, 20, 80]);
  expect(pan.transform).toEqual({ x: 0, y: 0, scale: 1 });
});

it('moves an enlarged picture to its edge first, then the pager, and back the same way', () => {
  const pan = enlarged();
  pan.start(finger(0), fitted, 5000);
  pan.move(finger(-1), fitted);
  pan.move(finger(-201), fitted);
  // At twice its size the picture can move 100 of its own units to the side.
  expect(pan.transform.x).toBe(-100);
  pan.move(finger(-221), fitted);
  expect(pan.move(finger(-271), fitted)).toBeCloseTo(-50);
  expect(pan.move(finger(-231), fitted)).toBeCloseTo(-10);
  expect(pan.transform.x).toBe(-100);
  expect(pan.move(finger(-201), fitted)).toBeCloseTo(0);
  expect(pan.transform.x).toBeCloseTo(-90);
});

it('enlarges by 1 for each 200 px that two fingers spread, within its limits', () => {
  const pan = createImagePan();
  pan.start(finger(0), fitted, 0);
  const scales = [100, 200, 1000, 10].map(apart => {
    pan.move(fingers(apart), fitted);
    return pan.transform.scale;
  });
  expect(scales).toEqual([1, 1.5, 3, 0.6]);
  pan.end(fitted);
  expect(pan.transform).toEqual({ x: 0, y: 0, scale: 1 });
});

it('does not jump when one finger of a pinch stays', () => {
  const pan = enlarged();
  pan.start(finger(0), fitted, 5000);
  pan.move(finger(10), fitted);
  pan.move(fingers(100), fitted);
  pan.move(finger(150), fitted);
  expect(pan.transform.x).toBe(0);
});

it('comes back into its bounds when the fingers let go', () => {
  const tall = { ...fitted, imageHeight: 700 };
  const pan = enlarged(tall);
  pan.start(finger(0), tall, 5000);
  pan.move(finger(0, 1), tall);
  pan.move(finger(0, 901), tall);
  expect(pan.transform.y).toBe(450);
  pan.end(tall);
  expect(pan.transform.y).toBe(175);
});
