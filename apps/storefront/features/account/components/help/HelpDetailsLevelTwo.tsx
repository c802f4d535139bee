import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HelpRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useHelpTopics } from '../../data/helpDocuments';
import { ACCOUNT_EVENTS } from '../../events';
import { Questions } from './Questions';

/** The questions on one topic of the help. */
export function HelpDetailsLevelTwo() {
  const { level1, level2 } = useRoute<RouteProp<HelpRoutes, 'HelpDetailsLevelTwo'>>().params;
  const questions = useHelpTopics(level1).find(({ topic }) => topic === level2)?.details ?? [];

  return (
    <Questions
      questions={questions}
      isExpanded={questions.length === 1}
      onContact={value => Analytics.clickEvent({ category: ACCOUNT_EVENTS.HELP_CONTACT(level1), value })}
    />
  );
}
