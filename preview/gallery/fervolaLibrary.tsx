import { useReactiveVar } from '@apollo/client/react';
import {
  ActivityIndicator,
  AppBar,
  ButtonFullWidth,
  ChipFilters,
  FieldSetAmountInput,
  HelpAppBar,
  LoadingPopup,
  SearchCta,
  SearchInput,
} from '@fervola/components';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { isLoggedInVariable } from '@fervola/graphql/clientState';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { Button } from '@foundation/buttons/Button';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

export { Frame } from './fervolaOffers';

/** The height of the floating bars, which grow with the screen. */
const BAR = 40 + scaleSize(60);

function Bars() {
  const isLoggedIn = useReactiveVar(isLoggedInVariable);
  useEffect(() => {
    if (!isLoggedIn) isLoggedInVariable(true);
  }, [isLoggedIn]);
  const restaurant = {
    sourceScreen: LOG_SCREEN_NAME.RESTAURANT_DETAIL,
    restaurantInfo: { name: 'The Courtyard at Neem House', locality: 'Indiranagar, Bengaluru' },
    onSharePress: () => {},
  };
  return (
    <View style={{ marginHorizontal: -16, gap: 12 }}>
      <AppBar title="Pay your bill" subtitle="Neem House" fillColor="text_High_Emphasis" />
      <View style={{ height: BAR, backgroundColor: '#8f5a3c' }}>
        <HelpAppBar {...restaurant} />
      </View>
      <View style={{ height: BAR }}>
        <HelpAppBar {...restaurant} showAppBar />
      </View>
    </View>
  );
}

function Search() {
  const [text, setText] = useState('Neem');
  const input = { onSearchChange: setText, handleBack: () => {}, handleClearSearch: () => setText('') };
  return (
    <View style={{ marginHorizontal: -16, gap: 12 }}>
      <SearchInput {...input} value={text} placeholder="Restaurants, dishes, places" />
      <SearchCta isHomeSearchAnimation />
      <SearchCta placeHolder="Where are you eating?" />
    </View>
  );
}

const Amount = () => (
  <View style={{ paddingTop: 12 }}>
    <FieldSetAmountInput
      label="Enter tip amount"
      initialValue={12500}
      minAmount={1}
      maxAmount={499}
      onSubmit={() => {}}
      submitLabel="Confirm"
      redeemCharges={{ text: 'All of it goes to the staff' }}
    />
  </View>
);

const TABS = ['Top rated', 'Best deals', 'Under ₹1,000', 'Open late'].map((title, index) => ({
  id: String(index),
  title,
}));

function Tabs() {
  const [selected, setSelected] = useState('0');
  return (
    <View style={{ marginHorizontal: -16 }}>
      <ChipFilters tabs={TABS} selectedTab={selected} setSelectedTab={setSelected} sourceScreen="Home" />
    </View>
  );
}

function Waiting() {
  const [shown, setShown] = useState<'waiting' | 'failed'>();
  const close = () => setShown(undefined);
  return (
    <View style={{ gap: 12 }}>
      <ActivityIndicator />
      <Button onPress={() => setShown('waiting')}>Book a table</Button>
      <ButtonFullWidth title="Redeem" handleClick={() => setShown('failed')} />
      <LoadingPopup
        isVisible={shown === 'waiting'}
        title="Your table is being booked"
        cta="Stop"
        onCtaPress={close}
      />
      <LoadingPopup
        isVisible={shown === 'failed'}
        noHeaderIcon
        errorText="Redeem it now?"
        errorTextColour="text_High_Emphasis"
        title="Do this at the restaurant only: it can’t be undone."
        actions={[
          { text: 'Not now', variant: 'secondary', handleClick: close },
          { text: 'Yes, redeem', variant: 'primary', handleClick: close },
        ]}
      />
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'app-bars', title: 'App bars', Component: Bars },
  { id: 'search', title: 'Search', Component: Search },
  { id: 'amount', title: 'Amount', Component: Amount },
  { id: 'chip-tabs', title: 'Tabs', Component: Tabs },
  { id: 'waiting', title: 'Waiting', Component: Waiting },
];
