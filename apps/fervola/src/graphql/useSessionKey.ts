import { useReactiveVar } from '@apollo/client/react';
import { useState } from 'react';
import { dinerVariable, GUEST } from './ApolloContext';

/** Another one for each diner who takes the place of the last; a guest who logs in stays who he is. */
export function useSessionKey() {
  const diner = useReactiveVar(dinerVariable);
  const [session, setSession] = useState({ diner, key: 0 });
  if (session.diner === diner) return session.key;
  const key = session.diner === GUEST ? session.key : session.key + 1;
  setSession({ diner, key });
  return key;
}
