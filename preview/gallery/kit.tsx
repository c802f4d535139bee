import { Button } from '@storefront/design/controls/Button';
import { Toggle } from '@storefront/design/controls/Toggle';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Provider } from '@storefront/design/Provider';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import {
  Accordion,
  ActionButton,
  AnimatedView,
  BottomSheet,
  CouponCard,
  DashBorderLine,
  Form,
  FormContext,
  type FormHandle,
  FormInput,
  GenericErrorView,
  InView,
  IOFlatList,
  IOScrollView,
  PromiseContent,
  SimpleMenu,
  ThreeDotsLoader,
} from '@storefront/ui-kit';
import { NotificationContext } from '@storefront/ui-kit/feedback/NotificationContext';
import { NotificationContextProvider } from '@storefront/ui-kit/feedback/NotificationContextProvider';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { type ReactNode, useContext, useRef, useState } from 'react';
import { type GestureResponderEvent, type HostInstance, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { settings } from '../settings';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

function PhoneScreen({ children }: { children: ReactNode }) {
  return (
    <View style={{ height: 700 }}>
      <SafeAreaProvider>
        <Provider theme={settings.theme}>
          <ToastProvider>
            <NotificationContextProvider>{children}</NotificationContextProvider>
          </ToastProvider>
        </Provider>
      </SafeAreaProvider>
    </View>
  );
}

function Toasts() {
  const [showToast, hideToast] = useToast();
  return (
    <View style={{ gap: 12, alignItems: 'flex-start' }}>
      <Button onPress={() => showToast('Link copied!')}>Short toast</Button>
      <Button
        onPress={() =>
          showToast(
            'This shop closed a moment ago. Your cart is kept, and we tell you as soon as it opens again.',
            6000,
          )
        }
      >
        Long toast
      </Button>
      <Button
        onPress={() =>
          showToast('Coupon code copied!', 2500, {
            accessoryLeft: <SvgIcon icon="TickFilled" width={20} height={20} color="color-positive" />,
          })
        }
      >
        Toast with an icon
      </Button>
      <Button color="secondary" onPress={hideToast}>
        Hide
      </Button>
    </View>
  );
}

function Notifications() {
  const { showNotification } = useContext(NotificationContext);
  return (
    <View style={{ gap: 12, alignItems: 'flex-start', marginTop: 160 }}>
      <Button onPress={() => showNotification({ title: 'Lamp House', description: 'Yes, in brass too.' })}>
        Short message
      </Button>
      <Button
        onPress={() =>
          showNotification({
            title: 'The Old Town Candle and Lantern Company',
            description:
              'Your lantern left our workshop this morning. It travels by road, so give it three days, and mind the glass when you open the box.',
          })
        }
      >
        Long message
      </Button>
    </View>
  );
}

function Menus() {
  const [anchor, setAnchor] = useState<HostInstance | null>(null);
  const [isPlain, setIsPlain] = useState(false);
  const open = (event: GestureResponderEvent) => setAnchor(event.currentTarget as HostInstance);
  const places = ['flex-start', 'center', 'flex-end'] as const;

  return (
    <View style={{ height: 640, justifyContent: 'space-between' }}>
      {['Top', 'Bottom'].map(row => (
        <View key={row} style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          {places.map(place => (
            <Button key={place} color="secondary" accessibilityLabel={`${row} ${place}`} onPress={open}>
              <SvgIcon icon="More" />
            </Button>
          ))}
        </View>
      ))}
      <Toggle checked={isPlain} onChange={setIsPlain} accessibilityLabel="Without overlay" />
      {anchor && (
        <SimpleMenu anchorEl={anchor} showOverlay={!isPlain} onClose={() => setAnchor(null)}>
          {['Block this store', 'Report', 'Clear cart'].map(item => (
            <TouchableComponent
              key={item}
              role="menuitem"
              style={{ paddingHorizontal: 16, paddingVertical: 10 }}
              onPress={() => setAnchor(null)}
            >
              <Text category="b2">{item}</Text>
            </TouchableComponent>
          ))}
        </SimpleMenu>
      )}
    </View>
  );
}

function Seen({ name, onSeen }: { name: string; onSeen: (line: string) => void }) {
  return (
    <InView
      onChange={isInView => onSeen(`${name} ${isInView ? 'in' : 'out'}`)}
      style={{ width: 160, height: 160, borderRadius: 12, padding: 12, backgroundColor: '#e8eefc' }}
    >
      <Text>{name}</Text>
    </InView>
  );
}

function Sight() {
  const [lines, setLines] = useState<string[]>([]);
  const see = (line: string) => setLines(before => [line, ...before].slice(0, 8));
  return (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <IOScrollView style={{ height: 400, width: 200 }} contentContainerStyle={{ gap: 240 }}>
        <Seen name="First" onSeen={see} />
        <IOFlatList
          horizontal
          data={['A', 'B', 'C', 'D']}
          renderItem={({ item }) => <Seen name={item} onSeen={see} />}
          contentContainerStyle={{ gap: 16 }}
        />
        <Seen name="Last" onSeen={see} />
      </IOScrollView>
      <Text testID="sight-log" style={{ flex: 1 }}>
        {lines.join('\n')}
      </Text>
    </View>
  );
}

const later = (text: string) => () => new Promise<string>(resolve => setTimeout(resolve, 1500, text));

function Waiting() {
  const [fetch, setFetch] = useState(() => later('Three saved carts'));
  return (
    <View style={{ gap: 12, alignItems: 'flex-start' }}>
      <Button onPress={() => setFetch(() => later('Three saved carts, again'))}>Load again</Button>
      <PromiseContent
        loader={<ThreeDotsLoader color="color-primary" />}
        fetch={fetch}
        ContentComponent={({ data }) => <Text>{data}</Text>}
      />
    </View>
  );
}

function Appearing() {
  const [isShown, setIsShown] = useState(false);
  const [runs, setRuns] = useState(0);
  return (
    <View style={{ height: 240, gap: 12, overflow: 'hidden' }}>
      <Button onPress={() => setIsShown(!isShown)}>{isShown ? 'Leave' : 'Come'}</Button>
      <Text>{`${runs} runs ended`}</Text>
      <AnimatedView
        animationType="slide_vertical"
        duration={350}
        reverse={!isShown}
        onFinish={() => setRuns(count => count + 1)}
        style={{ position: 'absolute', bottom: 0, left: 0, right: 0 }}
      >
        <View style={{ padding: 16, borderRadius: 12, backgroundColor: '#1b7f5c' }}>
          <Text color="color-basic-0">2 items in your cart</Text>
        </View>
      </AnimatedView>
    </View>
  );
}

function Busy() {
  const [isSending, setIsSending] = useState(false);
  const send = () => {
    setIsSending(true);
    setTimeout(setIsSending, 4000, false);
  };
  return (
    <View style={{ gap: 16 }}>
      <ActionButton loading={isSending} onPress={send} size="large" disableElevation>
        Continue
      </ActionButton>
      <ActionButton loading onPress={() => {}}>
        Never seen
      </ActionButton>
      <View style={{ height: 24 }}>
        <ThreeDotsLoader color="color-primary" />
      </View>
      {(['dashed', 'dotted', 'solid'] as const).map(type => (
        <DashBorderLine key={type} type={type} borderColor="#8a8fa3" />
      ))}
    </View>
  );
}

const REFUSED = { pincode: 'We do not deliver to this pincode yet.' };

function AddressFields() {
  const { getErrorForField, removeErrorForField } = useContext(FormContext);
  const fields = { name: 'Full name', flat: 'House, flat or floor', pincode: 'Pincode' };
  return Object.entries(fields).map(([name, label]) => {
    const hint = getErrorForField(name);
    return (
      <FormInput
        key={name}
        name={name}
        label={label}
        hint={hint}
        error={!!hint}
        removeError={removeErrorForField}
      />
    );
  });
}

function AddressForm() {
  const form = useRef<FormHandle>(null);
  const [errors, setErrors] = useState<typeof REFUSED>();
  const [told, setTold] = useState('');
  return (
    <View style={{ gap: 12 }}>
      <Form
        ref={form}
        style={{ gap: 12 }}
        errors={errors}
        onSubmit={values => {
          setTold(JSON.stringify(values));
          setErrors({ ...REFUSED });
        }}
      >
        <AddressFields />
      </Form>
      <Button onPress={() => form.current?.submit()}>Save</Button>
      <Button color="secondary" onPress={() => setTold(`Unsaved: ${form.current?.hasUnsavedChanges()}`)}>
        Anything unsaved?
      </Button>
      <Text>{told}</Text>
    </View>
  );
}

function Sheets() {
  const [reason, setReason] = useState('');
  const [open, setOpen] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      <Button onPress={() => setOpen(true)}>Open the sheet</Button>
      <Text>{reason}</Text>
      <BottomSheet
        open={open}
        onClose={why => {
          setReason(why);
          setOpen(false);
        }}
      >
        <DialogContent style={{ gap: 12 }}>
          <Text category="h5" weight="bold">
            Where should we deliver?
          </Text>
          <FormInput name="pincode" label="Pincode" inputMode="numeric" />
          <ActionButton onPress={() => setOpen(false)}>Check</ActionButton>
        </DialogContent>
      </BottomSheet>
    </View>
  );
}

function Coupons() {
  const { value } = useTheme();
  const [isActive, setIsActive] = useState(true);
  const [told, setTold] = useState('');
  const textContent = {
    title: '20% off your first order',
    titleTextProps: { category: 'b1', weight: 'bold' },
    description: 'On orders above ₹499, up to ₹150 off. Only for shoppers in Bengaluru.',
    descriptionProps: { category: 'b3', color: 'color-basic-60' },
  } as const;
  const code = {
    prefix: 'Coupon Code: ',
    text: 'FIRST20',
    prefixProps: { category: 'b3' },
    props: { category: 'b3', weight: 'bold' },
  } as const;
  const tag = { canShowTag: true, imgId: 'doriv/segmented_offer', width: 52, height: 16 };

  return (
    <View style={{ gap: 16, margin: -16, padding: 16, backgroundColor: value['color-basic-5'] }}>
      <CouponCard
        options={{ couponTag: tag, brandImageId: 'doriv/product_img_fallback' }}
        {...{ textContent, code }}
        activateCoupon={{ onActivate: () => setTold('Applied') }}
      />
      <CouponCard
        options={{ isActive: false, imgContainerStyle: { opacity: 0.4 }, brandColor: '#6f7385' }}
        textContent={{ ...textContent, title: 'Free delivery', description: '-' }}
        code={{ ...code, text: 'AVERYLONGCOUPONCODEFORTHEFESTIVESEASON2026' }}
      />
      <CouponCard
        options={{ isActive, brandColor: '#1b7f5c' }}
        {...{ textContent, code }}
        footer={{
          onToggle: setIsActive,
          onShare: () => setTold('Shared'),
          toggleBtnText: isActive ? 'Active' : 'Inactive',
          isHidden: true,
          segmentInfo: 'For new customers.',
        }}
      />
      <CouponCard options={{ loading: true }} />
      <Text>{told}</Text>
    </View>
  );
}

const PAYMENTS = {
  UPI: 'Pay by any UPI app on this phone.',
  'Credit, debit and corporate cards of all banks': 'Card number, expiry and CVV.',
  'Net banking': 'All Indian banks. '.repeat(20),
};

function PaymentGroups() {
  const [open, setOpen] = useState('UPI');
  const [isLong, setIsLong] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      {Object.entries(PAYMENTS).map(([name, text], index) => (
        <Accordion
          key={name}
          accordionTitle={name}
          accordionLogo="doriv/product_img_fallback"
          isAccordionLogoTransparent={index > 0}
          triggerOpen={open === name}
          onPress={isOpen => setOpen(isOpen ? name : '')}
        >
          <Text category="b2">{text}</Text>
          <Button onPress={() => setIsLong(!isLong)}>More</Button>
          {isLong && <Text category="b2">{text}</Text>}
        </Accordion>
      ))}
      <Accordion accordionTitle="On its own" isDefaultStateOpen>
        <Text category="b2">Open from the start, follows taps alone.</Text>
      </Accordion>
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'busy', title: 'Loaders and lines', Component: Busy },
  { id: 'form', title: 'Form', Component: AddressForm },
  { id: 'sheet', title: 'Bottom sheet', Component: Sheets },
  { id: 'coupons', title: 'Coupons', Component: Coupons },
  { id: 'accordion', title: 'Accordion', Component: PaymentGroups },
  { id: 'menu', title: 'Popup menu', Component: Menus },
  { id: 'in-sight', title: 'What is in sight', Component: Sight },
  { id: 'waiting', title: 'Waiting for data', Component: Waiting },
  { id: 'appearing', title: 'Appearing view', Component: Appearing },
  {
    id: 'error-view',
    title: 'Error view',
    Component: () => (
      <PhoneScreen>
        <GenericErrorView onRetry={() => {}} />
      </PhoneScreen>
    ),
  },
  {
    id: 'toast',
    title: 'Toast',
    Component: () => (
      <PhoneScreen>
        <Toasts />
      </PhoneScreen>
    ),
  },
  {
    id: 'notification',
    title: 'Top banner',
    Component: () => (
      <PhoneScreen>
        <Notifications />
      </PhoneScreen>
    ),
  },
];
