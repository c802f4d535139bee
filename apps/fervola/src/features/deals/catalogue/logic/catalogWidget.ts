import type { DealCatalogQuery } from '@fervola/graphql/generated/dealCatalog';

type Widgets = NonNullable<NonNullable<DealCatalogQuery['dealCatalog']>['data']>;
export type CatalogWidget = NonNullable<Widgets[number]>;
export type CatalogWidgetOf<Name extends CatalogWidget['__typename']> = Extract<
  CatalogWidget,
  { __typename: Name }
>;
