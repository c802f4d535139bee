/** Lets a list be pulled down at its top: `refreshControl={<PullToRefresh …/>}`. */
export { RefreshControl as PullToRefresh } from 'react-native';
