import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { logNRCustomFervolaEvent, logNRCustomFervolaLoadEvent } from '@fervola/shell/analytics/logging';
import { LITE_MODE_PREFIX } from '@fervola/shell/analytics/vocabulary';
import { NETWORK_CONSTANTS } from '@fervola/shell/constants';
import type { RequestHeaders } from '@fervola/shell/HostProps';
import { getQueryTypeWithPrefix } from '@fervola/shell/utilities/getQueryTypeWithPrefix';
import type { DocumentNode, GraphQLFormattedError } from 'graphql';
import { BehaviorSubject, catchError, map, of, switchMap, take, tap, throwError, timeout } from 'rxjs';
import { graphQLCache } from './graphQLCache';
import { textOf } from './wholeQuery';

type ClientInput = {
  /** The current headers, which change with the diner and the location. */
  brenzoHeaders?: BehaviorSubject<RequestHeaders>;
  url?: string;
};

const LONGEST_WAIT = 30_000;

/** Queries that change something on the server, and so are never sent twice. */
export const STATE_CHANGING_OPERATIONS: ReadonlySet<string | undefined> = new Set([
  'cancelBooking',
  'cartPaymentLink',
  'createOrder',
  'markUnmarkFavorite',
  'redeemDeal',
]);

const eventNameOf = (operation: ApolloLink.Operation) =>
  `${operation.operationName ?? ''}${getQueryTypeWithPrefix(operation)}`;

// fetch would send an absent value as the text "undefined".
const withoutAbsent = (headers: RequestHeaders) =>
  Object.fromEntries(Object.entries(headers).filter(([, value]) => value != null));

/**
 * When the headers change, pending requests are sent again, so that the former diner's answer never arrives.
 */
const headerLink = (brenzoHeaders: BehaviorSubject<RequestHeaders>) =>
  new ApolloLink((operation, forward) => {
    const { headers: own } = operation.getContext();
    const inForce = STATE_CHANGING_OPERATIONS.has(operation.operationName)
      ? brenzoHeaders.pipe(take(1))
      : brenzoHeaders;
    return inForce.pipe(
      switchMap(headers => {
        operation.setContext({ headers: { ...own, ...withoutAbsent(headers) } });
        return forward(operation);
      }),
      take(1),
    );
  });

/** A failed response may still carry GraphQL errors. */
function graphQLErrorsOf(failure: unknown): readonly GraphQLFormattedError[] | undefined {
  if (!ServerError.is(failure)) return undefined;
  try {
    const { errors } = JSON.parse(failure.bodyText);
    return Array.isArray(errors) ? errors : undefined;
  } catch {
    return undefined;
  }
}

function logGraphQLError(eventName: string, { extensions }: GraphQLFormattedError) {
  const code = extensions?.code ? String(extensions.code) : NETWORK_CONSTANTS.DEFAULT_GRAPHQL_ERROR;
  logNRCustomFervolaEvent(eventName, code, extensions?.error ? String(extensions.error) : '');
}

/** Logs errors, and repeats a reading operation once when the server answered with errors. */
const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map(result => ({ errors: result.errors, answer: of(result) })),
    catchError(failure => {
      const errors = graphQLErrorsOf(failure);
      const { statusCode, name } = failure as { statusCode?: number; name?: string };
      if (!errors && name !== 'AbortError') {
        logNRCustomFervolaEvent(
          eventNameOf(operation),
          String(statusCode || NETWORK_CONSTANTS.DEFAULT_STATUS_CODE),
        );
      }
      return of({ errors, answer: throwError(() => failure) });
    }),
    switchMap(({ errors, answer }) => {
      if (!errors) return answer;
      for (const error of errors) logGraphQLError(eventNameOf(operation), error);
      return STATE_CHANGING_OPERATIONS.has(operation.operationName) ? answer : forward(operation);
    }),
  ),
);

const timingLink = new ApolloLink((operation, forward) => {
  operation.setContext({ start: Date.now() });
  return forward(operation).pipe(
    timeout(LONGEST_WAIT),
    tap(result => {
      if (result.errors) return;
      const elapsed = String(Date.now() - operation.getContext().start);
      const eventName = eventNameOf(operation);
      if (AppGlobals.isFervolaLiteMode) logNRCustomFervolaLoadEvent(LITE_MODE_PREFIX + eventName, elapsed);
      logNRCustomFervolaLoadEvent(eventName, elapsed);
    }),
  );
});

/** Treats an answer without any content as a failure: a screen would stay blank, or wait without end. */
const emptyAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      const hasContent = Object.values(data ?? {}).some(field => field !== null);
      if (!hasContent && !errors?.length) throw new Error('Empty answer');
    }),
  ),
);

/** Only a development build contains the answers that replace a server. */
const IS_DEV_MODE = __DEV__;
const MOCKS_ENABLED = process.env.EXPO_PUBLIC_MOCKS_ENABLED === 'true';

export function createClient({ brenzoHeaders = new BehaviorSubject({}), url }: ClientInput): ApolloClient {
  if (IS_DEV_MODE && MOCKS_ENABLED) {
    return require('./mocks/createMockGraphQLClient').createMockGraphQLClient();
  }
  return new ApolloClient({
    cache: graphQLCache,
    link: ApolloLink.from([
      headerLink(brenzoHeaders),
      errorLink,
      timingLink,
      emptyAnswerLink,
      new HttpLink({ uri: url, print: (query, print) => textOf(query as DocumentNode) ?? print(query) }),
    ]),
  });
}
