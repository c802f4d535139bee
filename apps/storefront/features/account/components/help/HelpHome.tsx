import { type CompositeNavigationProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import type { AccountRoutes, HelpRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect } from 'react';
import { HELP_COPIES } from '../../copies';
import { type HelpCategory, useHelpData } from '../../data/helpDocuments';
import { ACCOUNT_EVENTS } from '../../events';
import { CommonTile } from '../CommonTile';
import { Section } from './Section';

type Navigation = CompositeNavigationProp<
  NativeStackNavigationProp<HelpRoutes, 'HelpHome'>,
  NativeStackNavigationProp<AccountRoutes>
>;

const FAQS_EVENT = { category: ACCOUNT_EVENTS.FAQS };
const TERMS_EVENT = { category: ACCOUNT_EVENTS.TERMS };

/** What the help is about. */
export function HelpHome() {
  const navigation = useNavigation<Navigation>();
  const categories = Object.entries(useHelpData());

  useEffect(() => {
    Analytics.impressionEvent(FAQS_EVENT);
    Analytics.impressionEvent(TERMS_EVENT);
  }, []);

  const openCategory = (level1: string, { details }: HelpCategory, value: number) => {
    Analytics.clickEvent({ category: level1, value });
    const [only, ...others] = details;
    if (others.length) navigation.navigate('HelpDetailsLevelOne', { level1 });
    else if (only) navigation.navigate('HelpDetailsLevelTwo', { level1, level2: only.topic });
  };

  return (
    <Stack spacing="space-xx-large" style={{ padding: 16 }}>
      <Section title={HELP_COPIES.TOPICS}>
        {categories.map(([key, category], index) => (
          <CommonTile
            key={key}
            isDividerPresent={index < categories.length - 1}
            onPress={() => openCategory(key, category, index)}
          >
            <Text weight="medium">{category.topic}</Text>
          </CommonTile>
        ))}
      </Section>
      <Section title={HELP_COPIES.GENERAL}>
        <CommonTile
          onPress={() => {
            Analytics.clickEvent(FAQS_EVENT);
            navigation.navigate('FAQ');
          }}
        >
          <Text weight="medium">{HELP_COPIES.FAQS}</Text>
        </CommonTile>
        <CommonTile
          isDividerPresent={false}
          onPress={() => {
            Analytics.clickEvent(TERMS_EVENT);
            navigation.navigate('TermsAndConditions');
          }}
        >
          <Text weight="medium">{HELP_COPIES.TERMS}</Text>
        </CommonTile>
      </Section>
    </Stack>
  );
}
