import { AppRegistry, type RootTag } from 'react-native';
import { Panel } from './Panel';

export function openPanel() {
  AppRegistry.registerComponent('panel', () => Panel);
  AppRegistry.runApplication('panel', {
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}
