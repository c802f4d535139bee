import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Button, type ButtonColor, type ButtonSize } from '@storefront/design/controls/Button';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Input } from '@storefront/design/controls/Input';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Toggle } from '@storefront/design/controls/Toggle';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { useState } from 'react';
import type { GalleryEntry } from './GalleryEntry';

const COLORS: ButtonColor[] = [
  'primary',
  'secondary',
  'tertiary',
  'positive',
  'critical',
  'warning',
  'rn_dls_primary',
  'rn_dls_tertiary',
  'rn_dls_critical',
];
const SIZES: ButtonSize[] = ['tiny', 'small', 'medium', 'large'];

function ButtonColors() {
  const [presses, setPresses] = useState(0);
  return (
    <Stack spacing={12}>
      {COLORS.map(color => (
        <Stack key={color} direction="row" spacing={12}>
          <Button color={color} onPress={() => setPresses(presses + 1)} style={{ flex: 1 }}>
            {color}
          </Button>
          <Button color={color} disabled onPress={() => setPresses(-1)} style={{ flex: 1 }}>
            Disabled
          </Button>
        </Stack>
      ))}
      <Text category="b2" testID="presses">{`Pressed ${presses} times`}</Text>
    </Stack>
  );
}

function ButtonSizes() {
  return (
    <Stack spacing={12} alignItems="flex-start">
      {SIZES.map(size => (
        <Stack key={size} direction="row" spacing={12} alignItems="center">
          <Button size={size}>{size}</Button>
          <Button size={size} color="tertiary">
            {size}
          </Button>
        </Stack>
      ))}
    </Stack>
  );
}

function ButtonContents() {
  const arrow = <SvgIcon icon="ArrowRight" width={20} height={20} color="white" />;
  return (
    <Stack spacing={12}>
      <Button accessoryRight={arrow}>Continue</Button>
      <Button accessoryRight={arrow} accessoryAlignment="end" size="large">
        Continue to payment
      </Button>
      <Button
        accessoryLeft={<SvgIcon icon="Plus" width={20} height={20} color="color-primary" />}
        color="secondary"
      >
        Add address
      </Button>
      <Button accessoryRight={arrow}>
        A label that is far too long for any phone, let alone a small one
      </Button>
      <Button aria-label="Loading">
        <ActivityIndicator color="white" />
      </Button>
    </Stack>
  );
}

function Choices() {
  const [checked, setChecked] = useState(true);
  const [size, setSize] = useState('M');
  return (
    <Stack spacing={16}>
      <CheckBox checked={checked} onChange={setChecked}>
        Send me offers
      </CheckBox>
      <CheckBox checked={checked} onChange={setChecked}>
        <Text category="b2">
          I accept the{' '}
          <Text category="b2" color="primary" onPress={() => setChecked(true)}>
            terms and conditions
          </Text>{' '}
          and the privacy policy of this store, with all that they say
        </Text>
      </CheckBox>
      <Stack direction="row" spacing={24}>
        <CheckBox checked disabled>
          On
        </CheckBox>
        <CheckBox disabled>Off</CheckBox>
      </Stack>
      <Stack direction="row" spacing={24}>
        {['S', 'M', 'L'].map(name => (
          <RadioButton key={name} checked={size === name} onChange={() => setSize(name)}>
            {name}
          </RadioButton>
        ))}
        <RadioButton checked disabled color="color-positive">
          Sold out
        </RadioButton>
      </Stack>
    </Stack>
  );
}

function Toggles() {
  const [isOn, setIsOn] = useState(false);
  return (
    <Stack direction="row" spacing={16} alignItems="center">
      <Toggle checked={isOn} onChange={setIsOn} aria-label="Notifications" />
      <Toggle checked={!isOn} color="secondary" onChange={on => setIsOn(!on)} aria-label="Silence" />
      <Toggle checked disabled aria-label="Always on" />
      <Toggle disabled aria-label="Always off" />
    </Stack>
  );
}

function Touchable() {
  const [isOver, setIsOver] = useState(false);
  return (
    <TouchableComponent onHoverIn={() => setIsOver(true)} onHoverOut={() => setIsOver(false)}>
      <Text color={isOver ? 'primary' : 'high'}>Hover or press</Text>
    </TouchableComponent>
  );
}

function Spinners() {
  return (
    <Stack direction="row" spacing={24} alignItems="center">
      <ActivityIndicator />
      <ActivityIndicator color="color-positive" />
      <ActivityIndicator size="large" />
    </Stack>
  );
}

function Inputs() {
  const [pincode, setPincode] = useState('');
  const isWrong = pincode !== '' && pincode.length !== 6;
  return (
    <Stack spacing={16}>
      <Input
        placeholder="Search for stores"
        accessoryLeft={<SvgIcon icon="Magnifier" width={20} height={20} />}
      />
      <Input label="Full name" placeholder="As on your bills" autoComplete="name" />
      <Input label="City" defaultValue="Bengaluru" accessoryRight={() => <SvgIcon icon="ChevronDown" />} />
      <Input
        label="Pincode"
        value={pincode}
        onChangeText={setPincode}
        isNumeric
        keyboardType="numeric"
        maxLength={6}
        showCounter
        error={isWrong}
        hint={isWrong ? 'Please enter a valid pincode' : ''}
      />
      <Input
        label="Email"
        defaultValue="asha@"
        error
        hint="This address is incomplete, please add what comes after the @ sign"
      />
      <Input label="Phone" value="98450 12345" disabled />
      <Input label="A label that is longer than the field that it stands in, on any phone" />
      <Input label="Tell us more" multiline maxLength={250} showCounter style={{ minHeight: 96 }} />
      <Stack direction="row" spacing={12} alignItems="center">
        <Input size="small" placeholder="small" style={{ flex: 1 }} />
        <Input size="large" label="large" style={{ flex: 1 }} />
      </Stack>
    </Stack>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'button-colors', title: 'Button: colours', Component: ButtonColors },
  { id: 'button-sizes', title: 'Button: sizes', Component: ButtonSizes },
  { id: 'button-contents', title: 'Button: accessories and long labels', Component: ButtonContents },
  { id: 'choices', title: 'CheckBox, RadioButton', Component: Choices },
  { id: 'input', title: 'Input', Component: Inputs },
  { id: 'toggle', title: 'Toggle', Component: Toggles },
  { id: 'touchable', title: 'TouchableComponent', Component: Touchable },
  { id: 'spinner', title: 'ActivityIndicator', Component: Spinners },
];
