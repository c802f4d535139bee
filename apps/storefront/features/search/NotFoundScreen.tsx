import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';

/** The screen for links that lead nowhere. */
export const NotFoundScreen = () => (
  <GenericErrorView message="We can’t seem to find what you are looking for" />
);
