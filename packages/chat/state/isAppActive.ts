import { AppState } from 'react-native';

export const isAppActive = () => AppState.currentState === 'active';
