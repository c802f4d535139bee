import '../../index';
import { AppRegistry, Text } from 'react-native';

/** Draws an app's texts without the app, to measure how fast a start can be. */
const Bare = ({ texts }: { texts: string[] }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: they never change
  texts.map((text, index) => <Text key={index}>{text}</Text>);

AppRegistry.registerComponent('Bare', () => Bare);
