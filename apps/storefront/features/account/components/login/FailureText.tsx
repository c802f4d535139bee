import { HttpClientError } from '@platform/HttpClientError';
import { Text } from '@storefront/design/text/Text';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';

type Props = { error: unknown };

/** The failure of the step's last try, if there is one. */
export function FailureText({ error }: Props) {
  const text =
    error instanceof HttpClientError ? getErrorDescription(error) : (error as Error | null)?.message;
  if (!text) return null;
  return (
    <Text category="b2" weight="medium" color="critical" role="alert" accessibilityLiveRegion="polite">
      {text}
    </Text>
  );
}
