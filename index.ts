import { AppRegistry } from 'react-native';

// A root's modules are evaluated when the host opens that root, not before.
AppRegistry.registerComponent('Doriv', () => require('@storefront/app/App').App);
AppRegistry.registerComponent('Fervola', () => require('@fervola/app/FervolaApp').FervolaApp);
