import { Text } from '@storefront/design/text/Text';
import { TERMS_AND_CONDITIONS_URL } from '@storefront/shell/constants/addresses';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { COPIES } from '../../login-sheet/copies';

/** What a new shopper agrees to. */
export function TermsNote() {
  const openLink = useLinking();
  return (
    <Text category="b2">
      {COPIES.ACCEPT_TEXT}
      <Text
        category="b2"
        color="color-highlight-200"
        role="link"
        onPress={() => openLink(TERMS_AND_CONDITIONS_URL)}
      >
        {COPIES.TERMS_AND_CONDITION}
      </Text>
    </Text>
  );
}
