// Lets `import()` fetch a further file of the bundle.
import 'expo';
import './preview/main';
