import { keepsLowerScreens } from '@platform/keepsLowerScreens';
import type {
  NavigationAction,
  NavigationState,
  Router,
  RouterConfigOptions,
} from '@react-navigation/native';
import type {
  AccountRoutes,
  AddressRoutes,
  AuthRoutes,
  HelpRoutes,
  PaymentProceedRoutes,
  PaymentRoutes,
  RootRoutes,
  StoreRoutes,
} from './routes';

/** The routes in stacks; tabs exist only once, and need no id. */
type StackRoutes = RootRoutes &
  StoreRoutes &
  AccountRoutes &
  HelpRoutes &
  AddressRoutes &
  AuthRoutes &
  PaymentRoutes &
  PaymentProceedRoutes;

type IdOf<Params> = (params: Partial<NonNullable<Params>>) => unknown;
type AnyIds = Record<string, IdOf<object> | null>;

/** The params of the innermost screen, if a route contains a stack of its own. */
function innermost(params: object): Record<string, unknown> {
  const { params: inner } = params as { params?: object };
  return inner ? innermost(inner) : { ...params };
}

/**
 * The id that distinguishes two screens of one route. A link to another order opens on top with its own
 * state, and "back" returns to the first one as it was; a link to the same order only updates the params.
 * Null: there is only one such screen.
 */
const SCREEN_IDS: { readonly [Route in keyof StackRoutes]: IdOf<StackRoutes[Route]> | null } = {
  // Root stack
  DorivHome: null,
  RaviRurev: ({ slug, initialPath, storyId, viewType }) => [slug, initialPath, storyId, viewType],
  ChatHome: null,
  RecentDoriv: null,
  BulkFollowedStores: null,
  Collection: ({ id }) => id,
  DorivMyAccount: null,
  Search: ({ q }) => q,

  // Root stack and every store's stack
  // The store identifies a conversation where it is known, so that links by either id find the same one.
  ChatConversation: ({ storeId, conversationId }) => storeId ?? conversationId,
  RatingAndReview: ({ orderId }) => orderId,
  Payment: params => {
    const { orderId, cartId } = innermost(params);
    return orderId ?? cartId;
  },
  Tracking: ({ id }) => id,
  Order: ({ id }) => id,
  SelectReturnItems: ({ order }) => idOf(order),
  SelectReturnReason: ({ order }) => idOf(order),
  Product: ({ id }) => id,
  ProductForms: ({ id, slug, variantId, isEditMode, isEnquireMode, formData }) => [
    id,
    slug,
    variantId,
    isEditMode,
    isEnquireMode,
    formData,
  ],
  Account: null,
  Address: params => innermost(params).storeId,
  GuestCheckout: null,
  Auth: null,
  // Belongs to the store in view.
  Coupons: null,
  SlotSelection: ({ id, slug, variantId, isEditMode, isCustom, isEnquireMode }) => [
    id,
    slug,
    variantId,
    isEditMode,
    isCustom,
    isEnquireMode,
  ],
  NotFound: null,
  OrderConfirmed: ({ orderId }) => orderId,

  // A store's stack
  Home: null,
  StoreCatalogSearch: null,
  UpdateAddress: ({ address }) => idOf(address),

  // Account
  ProfileSettings: null,
  FollowedStores: null,
  FAQ: null,
  Help: null,
  HelpHome: null,
  HelpDetailsLevelOne: ({ level1 }) => level1,
  HelpDetailsLevelTwo: ({ level1, level2 }) => [level1, level2],
  SavedAddresses: null,
  TermsAndConditions: null,
  AbandonedCart: null,
  Login: null,
  Signup: null,
  VerifyOtp: null,

  // Address
  SearchLocation: null,
  Map: null,
  AddressForm: null,

  // Payment
  PaymentHome: null,
  PaymentProceed: null,
  PaymentVerify: ({ brnzTransactionId, order_id }) => [brnzTransactionId, order_id],
  PaymentTimer: ({ txnId }) => txnId,
  PaymentSuccess: ({ orderId }) => orderId,
};

const idOf = (record: object | undefined) => (record as { id?: unknown } | undefined)?.id;

const GET_IDS: RouterConfigOptions['routeGetIdList'] = Object.fromEntries(
  Object.entries(SCREEN_IDS as AnyIds).map(([name, id]) => [
    name,
    id ? ({ params = {} }) => `id-${JSON.stringify(id(params))}` : undefined,
  ]),
);

/** Adds the screens' ids to the router of every stack. */
export function withScreenIds<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> {
  const router = { ...original, ...keepsLowerScreens<State>()(original) };
  return {
    ...router,
    getStateForAction: (state, action, options) =>
      router.getStateForAction(state, action, {
        ...options,
        // A push always opens another screen, whatever is in front.
        routeGetIdList: action.type === 'PUSH' ? {} : GET_IDS,
      }),
  };
}
