import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Text } from '@storefront/design/text/Text';
import type { HelpRoutes } from '@storefront/navigation/routes';
import { useHelpTopics } from '../../data/helpDocuments';
import { CommonTile } from '../CommonTile';

/** What one category of the help is about. */
export function HelpDetailsLevelOne() {
  const navigation = useNavigation<NativeStackNavigationProp<HelpRoutes>>();
  const { level1 } = useRoute<RouteProp<HelpRoutes, 'HelpDetailsLevelOne'>>().params;
  const topics = useHelpTopics(level1);

  return topics.map(({ topic }, index) => (
    <CommonTile
      key={topic}
      isDividerPresent={index < topics.length - 1}
      onPress={() => navigation.navigate('HelpDetailsLevelTwo', { level1, level2: topic })}
    >
      <Text weight="medium">{topic}</Text>
    </CommonTile>
  ));
}
