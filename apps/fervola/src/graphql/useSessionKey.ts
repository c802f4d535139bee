import { useReactiveVar } from '@apollo/client/react';
import { useState } from 'react';
import { dinerVariable, GUEST } from './ApolloContext';

/** A key that changes when another diner takes over; a guest who logs in keeps theirs. */
export function useSessionKey() {
  const diner = useReactiveVar(dinerVariable);
  const [session, setSession] = useState({ diner, key: 0 });
  if (session.diner === diner) return session.key;
  const key = session.diner === GUEST ? session.key : session.key + 1;
  setSession({ diner, key });
  return key;
}
