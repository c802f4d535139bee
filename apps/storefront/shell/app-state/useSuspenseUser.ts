import { ANONYMOUS_USER, User, type UserRecord } from '@storefront/features/account/data/User';
import { useData } from '../dataCache/useData';

/** The signed-in shopper's profile, or null; the screen waits while it loads. */
export function useSuspenseUser(): UserRecord | null {
  const user = useData(User());
  return user.id === ANONYMOUS_USER.id ? null : user;
}
