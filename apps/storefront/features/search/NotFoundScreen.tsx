import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';

/** For a link that leads nowhere. */
export const NotFoundScreen = () => (
  <GenericErrorView message="We can’t seem to find what you are looking for" />
);
