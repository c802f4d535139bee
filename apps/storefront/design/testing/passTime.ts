import { act } from '@testing-library/react-native';

/** Lets timers and animations run; needs `jest.useFakeTimers()`. */
export const passTime = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
