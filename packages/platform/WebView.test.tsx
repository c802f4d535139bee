import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from './WebView';

it('loads its page anew when Android has ended it', async () => {
  await render(<WebView testID="page" source={{ uri: 'https://doriv.example/terms' }} />);
  const first = screen.getByTestId('page');
  await fireEvent(first, 'renderProcessGone');
  expect(screen.getByTestId('page')).not.toBe(first);
});
