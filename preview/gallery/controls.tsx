import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Button, type ButtonColor, type ButtonSize } from '@storefront/design/controls/Button';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Input } from '@storefront/design/controls/Input';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Toggle } from '@storefront/design/controls/Toggle';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Box } from '@storefront/design/layout/Box';
import { Stack } from '@storefront/design/layout/Stack';
import { Dialog, type DialogCloseReason } from '@storefront/design/overlays/Dialog';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Modal } from '@storefront/design/overlays/Modal';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Tab } from '@storefront/design/overlays/Tab';
import { TabPanel } from '@storefront/design/overlays/TabPanel';
import { TabView } from '@storefront/design/overlays/TabView';
import { Tooltip } from '@storefront/design/overlays/Tooltip';
import { TooltipPlacement } from '@storefront/design/overlays/TooltipPlacement';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { type ComponentProps, useState } from 'react';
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

export { StorefrontFrame as Frame } from './StorefrontFrame';

const DIALOGS: Record<string, Partial<ComponentProps<typeof Dialog>>> = {
  center: {},
  top: { verticalAlignDialog: 'top' },
  bottom: { verticalAlignDialog: 'bottom', fullWidth: true, maxWidth: '100%' },
  'full screen': { fullScreen: true },
  'no way round': { disableBackdropClose: true, disableEscapeKeyClose: true, disableHardwareBackClose: true },
};

function Dialogs() {
  const [open, setOpen] = useState('');
  const [reason, setReason] = useState<DialogCloseReason>();
  const [why, setWhy] = useState('');
  return (
    <Stack spacing={12}>
      {Object.entries(DIALOGS).map(([name, props]) => (
        <Box key={name}>
          <Button color="secondary" onPress={() => setOpen(name)}>{`Dialog: ${name}`}</Button>
          <Dialog
            aria-label="Clear the cart"
            {...props}
            open={open === name}
            onClose={why => {
              setReason(why);
              setOpen('');
            }}
          >
            <DialogContent>
              <Stack spacing={12}>
                <Text category="h5" weight="bold" color="highest">
                  Clear the cart?
                </Text>
                <Text category="b2">
                  The three products in it go back on the shelf. You can add them again.
                </Text>
                <Input label="Why?" value={why} onChangeText={setWhy} />
                <Stack direction="row" spacing={8} justifyContent="flex-end">
                  <Button color="tertiary" size="small" onPress={() => setOpen('')}>
                    Keep it
                  </Button>
                  <Button size="small" onPress={() => setOpen('')}>
                    Clear
                  </Button>
                </Stack>
              </Stack>
            </DialogContent>
          </Dialog>
        </Box>
      ))}
      <Text category="b2" testID="reason">{`Last reason: ${reason ?? 'none'}`}</Text>
    </Stack>
  );
}

function Modals() {
  const [open, setOpen] = useState('');
  const setShowModal = (isOpen: boolean) => setOpen(isOpen ? open : '');
  return (
    <Stack spacing={12}>
      {['titled', 'component', 'slideFromBottom'].map(name => (
        <Button key={name} color="secondary" onPress={() => setOpen(name)}>{`Modal: ${name}`}</Button>
      ))}
      <Modal
        showModal={open === 'titled'}
        setShowModal={setShowModal}
        title="Remove this address?"
        description="Orders on their way to it still arrive."
        buttons={{
          primary: { title: { text: 'Remove', color: 'color-critical' }, dismissOnPress: true },
          secondary: { title: { text: 'Keep' }, dismissOnPress: true },
        }}
      />
      <Modal
        showModal={open === 'component'}
        setShowModal={setShowModal}
        dismissOnPressingBackdrop
        component={<Text>Press beside it to close it.</Text>}
      />
      <Modal
        showModal={open === 'slideFromBottom'}
        setShowModal={setShowModal}
        dismissOnPressingBackdrop
        animation={{ type: 'slideFromBottom' }}
        modalStyles={{
          backdropStyle: { justifyContent: 'flex-end' },
          modalBodyStyle: { width: '100%', maxWidth: '100%', borderRadius: 0 },
        }}
        component={<Text>A body of the window's width.</Text>}
      />
    </Stack>
  );
}

function Snackbars() {
  const [active, setActive] = useState('');
  return (
    <Stack spacing={12}>
      {['plain', 'floating'].map(name => (
        <Button key={name} color="secondary" onPress={() => setActive(active === name ? '' : name)}>
          {`Snackbar: ${name}`}
        </Button>
      ))}
      <Portal>
        <Snackbar isActive={active === 'plain'} onSnackBarDismiss={() => setActive('')}>
          Saved
        </Snackbar>
        <Snackbar
          isActive={active === 'floating'}
          isAutoDismiss={false}
          accessoryLeft={<SvgIcon icon="InfoFilled" width={20} height={20} color="color-positive" />}
          touchableRight={{ text: 'Undo', onPress: () => setActive('') }}
          style={{ borderRadius: 12, marginHorizontal: 16, marginBottom: 24 }}
        >
          Your "Meera's Pottery" cart was removed
        </Snackbar>
      </Portal>
    </Stack>
  );
}

function Tooltips() {
  const [isHintShown, setIsHintShown] = useState(false);
  return (
    <Stack spacing={12} alignItems="center">
      {Object.values(TooltipPlacement).map(placement => (
        <Tooltip
          key={placement}
          triggerMode="TAP"
          placement={placement}
          showOverlay
          message={placement.toLowerCase()}
        >
          <Button size="small" color="secondary" onPress={() => {}}>
            {placement}
          </Button>
        </Tooltip>
      ))}
      <Tooltip triggerMode="TAP" showDuration={3000} message="Gone after three seconds">
        <SvgIcon icon="Info" accessibilityLabel="What is this?" />
      </Tooltip>
      <Stack direction="row" alignItems="center" spacing={24}>
        <Toggle checked={isHintShown} onChange={setIsHintShown} aria-label="Hint" />
        <Tooltip
          visible={isHintShown}
          onClose={() => setIsHintShown(false)}
          placement="BOTTOM_END"
          animationType="slide"
          translateValue={-50}
          animationDuration={500}
          withoutPortal
          message="A hint that its owner shows and hides"
        >
          <SvgIcon icon="Phone" />
        </Tooltip>
      </Stack>
    </Stack>
  );
}

function TabViews() {
  const [index, setIndex] = useState(0);
  return (
    <Box>
      <TabView index={index} onIndexChange={setIndex}>
        {['Shop', 'About the store', 'Reviews'].map(title => (
          <Tab key={title} title={title} />
        ))}
        {['Shop', 'About', 'Reviews'].map(title => (
          <TabPanel key={`${title} panel`}>
            <Box pv={16}>
              <Input label={`${title}: what you type stays`} />
            </Box>
          </TabPanel>
        ))}
      </TabView>
    </Box>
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
  { id: 'dialog', title: 'Dialog', Component: Dialogs },
  { id: 'modal', title: 'Modal', Component: Modals },
  { id: 'snackbar', title: 'Snackbar', Component: Snackbars },
  { id: 'tooltip', title: 'Tooltip', Component: Tooltips },
  { id: 'tabs', title: 'TabView', Component: TabViews },
];
