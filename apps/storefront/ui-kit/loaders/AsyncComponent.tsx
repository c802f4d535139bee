import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { FalsyFC } from '@storefront/design/layout/FalsyFC';
import { type ComponentType, type ReactElement, type ReactNode, Suspense } from 'react';
import { useSuspensePromise } from './useSuspensePromise';

type BoundaryProps = {
  /** An element, or a component without properties. */
  fallback?: ReactElement | ComponentType;
  children: ReactNode;
};

type FetchProps<Data> = {
  loader: ReactNode;
  /** Called anew whenever it is another function. */
  fetch: () => Promise<Data>;
  ContentComponent: ComponentType<{ data: Data }>;
};

/** Shows something else while its content waits for data: its children, or `ContentComponent` with what `fetch` gives. */
export function AsyncComponent<Data>(props: BoundaryProps | FetchProps<Data>) {
  if ('fetch' in props) return <Fetched {...props} />;
  const { fallback = <ActivityIndicator />, children } = props;
  return <Suspense fallback={<FalsyFC component={fallback} />}>{children}</Suspense>;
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
