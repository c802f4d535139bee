/** A stack of screens that moves as the phone's own do. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';
