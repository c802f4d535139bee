import { isOwnMessage } from './isOwnMessage';
import { getMessageShortText } from './messages';

it.each([
  { type: 'text', payload: { text: 'Hi' }, says: 'Hi' },
  { type: 'text', payload: {}, says: '' },
  { type: 'image', payload: {}, says: 'Sent a photo' },
  { type: 'image', payload: { text: '' }, says: '' },
  { type: 'coupon', payload: { text: '' }, says: 'Sent a coupon' },
  { type: 'productShare', payload: {}, says: 'Shared a product' },
  { type: 'viewStory', payload: {}, says: '' },
  { type: 'toString', payload: {}, says: '' },
  { type: 'video', payload: { displayText: 'A clip', text: 'x' }, says: 'A clip' },
  { type: 'text', payload: { text: { not: 'a text' } as never }, says: '' },
])('puts $type with $payload into a line', ({ says, ...message }) => {
  expect(getMessageShortText(message)).toBe(says);
});

it.each([
  { name: 'their own', publisher: 'customer-4123', isOwn: true },
  { name: 'what the service wrote for them', publisher: 'kivo-chat-server', senderId: '4123', isOwn: true },
  { name: 'not what it wrote for another', publisher: 'kivo-chat-server', senderId: '12', isOwn: false },
  { name: 'not what a seller says that they said', publisher: 'seller', senderId: '4123', isOwn: false },
])('knows as the words of a user $name', ({ publisher, senderId, isOwn }) => {
  const message = { id: '1', type: 'text', timestamp: 1, publisher, payload: { senderId } };
  expect(isOwnMessage(message, 'customer-4123')).toBe(isOwn);
});
