import { type ComponentType, type ReactNode, Suspense } from 'react';
import { useSuspensePromise } from './suspensePromise';

type Props<Data> = {
  loader: ReactNode;
  /** Called again whenever it is another function. */
  fetch: () => Promise<Data>;
  ContentComponent: ComponentType<{ data: Data }>;
};

/** Fetches data, shows `loader` meanwhile, then `ContentComponent` with the data. */
export function PromiseContent<Data>({ loader, fetch, ContentComponent }: Props<Data>) {
  // Kept in this component, as one that suspends on its first render loses its state.
  const read = useSuspensePromise(fetch);
  return (
    <Suspense fallback={loader}>
      <Content read={read} ContentComponent={ContentComponent} />
    </Suspense>
  );
}

type ContentProps<Data> = Pick<Props<Data>, 'ContentComponent'> & { read: () => Data };

const Content = <Data,>({ read, ContentComponent }: ContentProps<Data>) => <ContentComponent data={read()} />;
