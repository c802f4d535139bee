import { useData } from '@storefront/shell/dataCache/useData';
import { withResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { entriesOf } from '@storefront/ui-kit/format/entriesOf';
import { Faq } from '../../data/helpDocuments';
import { AccountPage } from '../AccountPage';
import { HelpContentFetcher } from './HelpContentFetcher';
import { Questions } from './Questions';

/** What shoppers often ask. */
export const FAQScreen = () => (
  <AccountPage>
    <HelpContentFetcher>
      <FAQContent />
    </HelpContentFetcher>
  </AccountPage>
);

export const FAQ = withResetErrorBoundary(FAQScreen);

export function FAQContent() {
  const { faqs } = useData(Faq());
  return <Questions questions={entriesOf(faqs)} />;
}
