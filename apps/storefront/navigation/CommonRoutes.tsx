import type { createNavigator } from './createNavigator';
import type { SharedRoutes } from './routes';
import { SCREENS } from './screens';

type SharedStack = ReturnType<typeof createNavigator<SharedRoutes>>;

type Props = {
  /** The navigator that mounts the group; each has more routes than these. */
  Stack: Record<'Group' | 'Screen', unknown>;
  /** The top navigation bar of large web screens takes the place of the headers. */
  showNavbar?: boolean;
  signedIn?: boolean;
  /** The store screen in front, to which a login leads back. */
  context?: string;
};

/** The screens that open on top of the home as well as inside a store. */
export function CommonRoutes({ Stack, showNavbar = false, signedIn = false, context }: Props) {
  const { Group, Screen } = Stack as SharedStack;
  const shown = { headerShown: !showNavbar };
  return (
    <Group>
      <Screen name="ChatConversation" getComponent={SCREENS.ChatConversation} options={shown} />
      <Screen name="RatingAndReview" getComponent={SCREENS.RatingAndReview} options={shown} />
      <Screen name="Payment" getComponent={SCREENS.Payment} options={{ headerShown: false }} />
      <Screen name="Tracking" getComponent={SCREENS.Tracking} options={shown} />
      <Screen name="Order" getComponent={SCREENS.Order} options={shown} />
      <Screen name="SelectReturnItems" getComponent={SCREENS.SelectReturnItems} options={shown} />
      <Screen name="SelectReturnReason" getComponent={SCREENS.SelectReturnReason} options={shown} />
      <Screen name="Product" getComponent={SCREENS.Product} options={shown} />
      <Screen name="ProductForms" getComponent={SCREENS.ProductForms} options={shown} />
      <Screen name="Account" getComponent={SCREENS.Account} options={{ headerShown: false }} />
      <Screen name="Address" getComponent={SCREENS.Address} options={{ headerShown: false }} />
      {!signedIn && (
        <Group>
          <Screen name="GuestCheckout" getComponent={SCREENS.GuestCheckout} options={shown} />
          <Screen
            name="Auth"
            getComponent={SCREENS.Auth}
            options={{ headerShown: false }}
            initialParams={{ context }}
          />
        </Group>
      )}
      <Screen name="Coupons" getComponent={SCREENS.Coupons} />
      <Screen name="SlotSelection" getComponent={SCREENS.SlotSelection} options={shown} />
      <Screen name="NotFound" getComponent={SCREENS.NotFound} options={{ ...shown, title: '' }} />
      <Screen name="OrderConfirmed" getComponent={SCREENS.OrderConfirmed} options={{ headerShown: false }} />
    </Group>
  );
}
