import { AppRegistry } from 'react-native';

// `require` inside the function: a root's modules are loaded only when the host opens that root.
AppRegistry.registerComponent('Doriv', () => require('@storefront/app/App').App);
AppRegistry.registerComponent('Fervola', () => require('@fervola/app/FervolaApp').FervolaApp);
