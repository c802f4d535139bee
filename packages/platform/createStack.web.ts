/** A browser has no native stack to move its screens; this one moves them by itself. */
export { createStackNavigator as createStack } from '@react-navigation/stack';
