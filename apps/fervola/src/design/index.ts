/** What screens are drawn with. */
export { Button } from '@foundation/buttons/Button';
export { TextButton } from '@foundation/buttons/TextButton';
export { Image } from 'react-native';
export { ButtonChip } from './controls/ButtonChip';
export { CheckboxGroup } from './controls/CheckboxGroup';
export { DropdownChip } from './controls/DropdownChip';
export { InlineChip } from './controls/InlineChip';
export { RadioGroup } from './controls/RadioGroup';
export { VerticalNavigation } from './controls/VerticalNavigation';
export { Icon, IconType } from './Icon';
export { Text } from './text/Text';
