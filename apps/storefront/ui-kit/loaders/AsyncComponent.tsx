import { type ComponentProps, type ComponentType, type ReactNode, Suspense } from 'react';
import { AsyncComponent as WaitingBoundary } from '../widgets/AsyncComponent';
import { useSuspensePromise } from './useSuspensePromise';

type FetchProps<Data> = {
  loader: ReactNode;
  /** Called anew whenever it is another function. */
  fetch: () => Promise<Data>;
  ContentComponent: ComponentType<{ data: Data }>;
};

/** Shows something else while its content waits for data: its children, or `ContentComponent` with what `fetch` gives. */
export function AsyncComponent<Data>(props: ComponentProps<typeof WaitingBoundary> | FetchProps<Data>) {
  return 'fetch' in props ? <Fetched {...props} /> : <WaitingBoundary {...props} />;
}

function Fetched<Data>({ loader, fetch, ContentComponent }: FetchProps<Data>) {
  const read = useSuspensePromise(fetch);
  return (
    <Suspense fallback={loader}>
      <Content read={read} ContentComponent={ContentComponent} />
    </Suspense>
  );
}

type ContentProps<Data> = Pick<FetchProps<Data>, 'ContentComponent'> & { read: () => Data };

const Content = <Data,>({ read, ContentComponent }: ContentProps<Data>) => <ContentComponent data={read()} />;
