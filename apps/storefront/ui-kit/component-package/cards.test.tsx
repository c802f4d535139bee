import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import {
  AddedToCartMsg,
  ConsumerReturnOrderMessage,
  CouponWithTextMessage,
  ReturnOrderMessage,
  SubmittedReviewMessage,
} from '.';

// The gallery uses gestures, which need a phone.
jest.mock('../media/gallery/ImageGallery', () => {
  const { Text } = require('react-native');
  return { ImageGallery: ({ images }: { images: string }) => <Text>{`Gallery of ${images}`}</Text> };
});

const resize = (width: number) => {
  const window = { width, height: 800, scale: 1, fontScale: 1 };
  return act(async () => Dimensions.set({ window, screen: window }));
};

describe('SubmittedReviewMessage', () => {
  it.each([
    { name: 'a photo on a phone', width: 400, imageId: 'IMAGE/cup', opens: true },
    { name: 'a photo on a wide screen', width: 1024, imageId: 'IMAGE/cup', opens: false },
    { name: 'the picture of its stars', width: 400, imageId: undefined, opens: false },
  ])('with $name opens the gallery: $opens', async ({ width, imageId, opens }) => {
    await resize(width);
    const onImageFullScreenView = jest.fn();
    await renderWithTheme(<SubmittedReviewMessage rating={3} {...{ imageId, onImageFullScreenView }} />);
    const picture = screen.getByTestId(imageId ? /f_auto.*IMAGE.cup$/ : 'static-assets/3-star-rating');
    await fireEvent.press(picture);
    expect(Boolean(screen.queryByText(/^Gallery of http.*cup$/))).toBe(opens);
    expect(onImageFullScreenView).toHaveBeenCalledTimes(opens ? 1 : 0);

    await fireEvent(picture, 'error');
    expect(screen.queryByText(/^Gallery/)).toBeNull();
  });

  it('shows a text without a photo by itself', async () => {
    await renderWithTheme(<SubmittedReviewMessage rating={3} text="Fine" />);
    expect(screen.getByText('Fine')).toBeOnTheScreen();
    expect(screen.queryByTestId(/static-assets/)).toBeNull();
  });
});

describe('CouponWithTextMessage', () => {
  it('offers to copy the code', async () => {
    const onPress = jest.fn();
    const message = { payload: { couponData: { discountPercent: 20, code: 'CUP20', active: true } } };
    await renderWithTheme(<CouponWithTextMessage message={message} onPress={onPress} />);
    expect(screen.getByText('CUP20')).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Copy coupon code'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('shows its text when the coupon is missing', async () => {
    await renderWithTheme(
      <CouponWithTextMessage message={{ payload: { text: 'For you' } }} onPress={jest.fn()} />,
    );
    expect(screen.getByText('For you')).toBeOnTheScreen();
    expect(screen.queryByText('Copy coupon code')).toBeNull();
  });
});

it.each([
  { Card: ConsumerReturnOrderMessage, isPublisher: true, line: 'Issue: Too small' },
  { Card: ConsumerReturnOrderMessage, isPublisher: false, line: 'Resolution: Too small' },
  { Card: ReturnOrderMessage, isPublisher: true, line: 'Resolution: Too small' },
  { Card: ReturnOrderMessage, isPublisher: false, line: 'Issue: Too small' },
])('a return reads "$line"', async ({ Card, isPublisher, line }) => {
  const message = { payload: { orderId: '7', text: 'Too small' } };
  await renderWithTheme(<Card {...{ message, isPublisher }} />);
  expect(screen.getByText(line)).toBeOnTheScreen();
});

it('a message without its main fields draws nothing', async () => {
  await renderWithTheme(
    <>
      <ConsumerReturnOrderMessage message={{ payload: { text: 'Too small' } }} />
      <AddedToCartMsg message={{ payload: { productName: '' } }} />
      <CouponWithTextMessage message={{ payload: null }} />
    </>,
  );
  expect(screen.queryByText(/./)).toBeNull();
});
