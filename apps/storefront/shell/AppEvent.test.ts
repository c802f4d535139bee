import { AppEvent, AppEventTypes } from './AppEvent';

it('reaches every listener, though one fails and one leaves', () => {
  const heard: string[] = [];
  const type = AppEventTypes.NEW_CHAT_MESSAGE;
  const leave = AppEvent.listen(type, event => {
    heard.push('first');
    event.handled = true;
    leave();
  });
  AppEvent.listen(type, () => {
    throw new Error('broken');
  });
  AppEvent.listen<string>(type, ({ value, handled }) => heard.push(`${value} ${handled}`));

  expect(AppEvent.dispatch(type, 'hello')).toEqual({ type, value: 'hello', handled: true });
  AppEvent.dispatch(type, 'again');
  expect(heard).toEqual(['first', 'hello true', 'again false']);
});
