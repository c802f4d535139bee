import type { createNavigator } from './createNavigator';
import type { SharedRoutes } from './routes';
import { SCREENS } from './screens';

type SharedStack = ReturnType<typeof createNavigator<SharedRoutes>>;

type Props = {
  /** The navigator that mounts these screens; it has more routes of its own. */
  Stack: Record<'Group' | 'Screen', unknown>;
  /** On large web screens the top navigation bar replaces the headers. */
  showNavbar?: boolean;
  signedIn?: boolean;
  /** The store screen to which a login returns. */
  context?: string;
};

/** The screens that can open both above the home and inside a store. */
export function CommonRoutes({ Stack, showNavbar = false, signedIn = false, context }: Props) {
  const { Group, Screen } = Stack as SharedStack;
  const shown = { headerShown: !showNavbar };
  return (
    <Group>
      <Screen
        name="ChatConversation"
        component={SCREENS.ChatConversation}
        options={{ ...shown, title: '' }}
      />
      <Screen name="RatingAndReview" component={SCREENS.RatingAndReview} options={shown} />
      <Screen name="Payment" component={SCREENS.Payment} options={{ headerShown: false }} />
      <Screen name="Tracking" component={SCREENS.Tracking} options={shown} />
      <Screen name="Order" component={SCREENS.Order} options={shown} />
      <Screen name="SelectReturnItems" component={SCREENS.SelectReturnItems} options={shown} />
      <Screen name="SelectReturnReason" component={SCREENS.SelectReturnReason} options={shown} />
      <Screen name="Product" component={SCREENS.Product} options={{ headerShown: false }} />
      <Screen name="ProductForms" component={SCREENS.ProductForms} options={{ ...shown, title: '' }} />
      <Screen name="Account" component={SCREENS.Account} options={{ headerShown: false }} />
      <Screen name="Address" component={SCREENS.Address} options={{ headerShown: false }} />
      {!signedIn && (
        <Group>
          <Screen name="GuestCheckout" component={SCREENS.GuestCheckout} options={shown} />
          <Screen
            name="Auth"
            component={SCREENS.Auth}
            options={{ headerShown: false }}
            initialParams={{ context }}
          />
        </Group>
      )}
      <Screen name="Coupons" component={SCREENS.Coupons} />
      <Screen name="SlotSelection" component={SCREENS.SlotSelection} options={{ ...shown, title: '' }} />
      <Screen name="NotFound" component={SCREENS.NotFound} options={{ ...shown, title: '' }} />
      <Screen name="OrderConfirmed" component={SCREENS.OrderConfirmed} options={{ headerShown: false }} />
    </Group>
  );
}
