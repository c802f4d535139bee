// Enables `import()` of the bundle's further files.
import 'expo';
import './preview/main';
