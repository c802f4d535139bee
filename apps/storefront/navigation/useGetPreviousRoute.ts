import { useNavigationState } from '@react-navigation/native';

/** The route below the caller's, if there is one. */
export const useGetPreviousRoute = () => useNavigationState(({ routes }) => routes.at(-2) ?? null);
