import { useData } from '@storefront/shell/dataCache/useData';
import { ANONYMOUS_USER, User, type UserRecord } from './User';

/** The signed-in shopper's profile, or null; the screen waits while it loads. */
export function useSuspenseUser(): UserRecord | null {
  const user = useData(User());
  return user.id === ANONYMOUS_USER.id ? null : user;
}
