/** Pull to refresh for a list: `refreshControl={<PullToRefresh …/>}`. */
export { RefreshControl as PullToRefresh } from 'react-native';
