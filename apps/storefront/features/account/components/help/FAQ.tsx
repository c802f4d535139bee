import { useData } from '@storefront/shell/dataCache/useData';
import { Faq } from '../../data/helpDocuments';
import { HelpPage } from './HelpPage';
import { Questions } from './Questions';

/** What shoppers often ask. */
export const FAQ = () => (
  <HelpPage>
    <FAQContent />
  </HelpPage>
);

function FAQContent() {
  const { faqs } = useData(Faq());
  return <Questions questions={faqs} />;
}
