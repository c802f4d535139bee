import { Button } from '@storefront/design/controls/Button';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import type { Question } from '../../data/helpDocuments';
import { ExpansionTile } from './ExpansionTile';

type Props = {
  questions: Question[];
  isExpanded?: boolean;
  /** Opens a message to the support desk. */
  onContact?: (index: number) => void;
};

export function Questions({ questions, isExpanded, onContact }: Props) {
  const openLink = useLinking();

  return questions.map(({ title, description, ctaText, dorivSupportEmailID }, index) => (
    <ExpansionTile
      key={title}
      title={title}
      description={description}
      isExpanded={isExpanded}
      isDividerPresent={index < questions.length - 1}
    >
      {ctaText ? (
        <Button
          size="small"
          onPress={() => {
            onContact?.(index);
            if (dorivSupportEmailID) openLink(`mailto:${dorivSupportEmailID}`);
          }}
        >
          {ctaText}
        </Button>
      ) : null}
    </ExpansionTile>
  ));
}
