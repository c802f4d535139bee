import { AppConfig } from '../AppConfig';

const CONSUMER = AppConfig.CONSUMER_SERVICE_HOST;

export const API_ORDERS_PATH = '/api/v1/orders';
export const API_ORDERS_PATH_V2 = '/api/v2/orders';

// Templates are plain texts, to which features can append; `fillEndpoint` inserts the values.
export const StoreEndpoint = `${CONSUMER}/api/v1/stores`;
export const StoreEndpointV2 = `${CONSUMER}/api/v2/stores`;
export const CatalogViewEndpoint = `${StoreEndpoint}/{%%storeSlug%%}/catalog`;
export const ProductViewEndpoint = `${StoreEndpoint}/{%%storeSlug%%}/catalog/products/{%%productId%%}`;
export const InstagramEndpoint = `${StoreEndpoint}/{%%storeId%%}/social/instagram`;
export const ScheduledMeetingSlotsEndpoint = `${StoreEndpoint}/{%%storeId%%}/appointments/available-slots`;
export const SlotApiEndpoint = ScheduledMeetingSlotsEndpoint;
export const VacationDaysEndpoint = `${StoreEndpoint}/{%%storeId%%}/settings/appointments`;
export const DeliveryEtaEndpoint = `${StoreEndpoint}/{%%storeId%%}/serviceability`;

export const CartEndpoint = `${StoreEndpoint}/{%%storeId%%}/cart`;
export const CouponEndpoint = `${StoreEndpoint}/{%%storeId%%}/cart/coupons`;
export const CartListEndpoint = `${CONSUMER}/api/v1/carts`;
export const CartClearEndpoint = `${CONSUMER}/api/v1/carts/clear`;
/** A static file, with the time of the start in its address for cache-busting. */
export const ClearCartFeedbackOptionsEndpoint = `${AppConfig.IMAGEKIT_MEDIA_BASE_URL}/${AppConfig.IMAGEKIT_CLOUDNAME}/v${Date.now()}/static-assets/clear-cart-feedback-options.json`;

export const AddressEndpoint = `${CONSUMER}/api/v1/users/addresses`;
export const AddressListEndpoint = `${StoreEndpoint}/{%%storeId%%}/user-addresses`;
export const UserDetailsEndpoint = `${CONSUMER}/api/v1/user/details`;
export const FeedbackSubmitEndpoint = `${CONSUMER}/api/v1/user/feedback`;

export const OrderEndpoint = `${CONSUMER}${API_ORDERS_PATH}`;
export const OrderV2Endpoint = `${CONSUMER}${API_ORDERS_PATH_V2}`;
export const PaymentEndpoint = `${CONSUMER}/api/v1/payments`;

export const SearchEndpoint = `${CONSUMER}/api/v1/search`;
export const SearchSuggestionsEndpoint = `${CONSUMER}/api/v1/search/suggest`;
export const PresearchEndpoint = `${CONSUMER}/api/v1/presearch`;

export const HomeEndpoint = `${CONSUMER}/api/v1/home`;
export const CollectionEndpoint = `${HomeEndpoint}/collection/{%%collectionId%%}`;
export const RecentDorivEndpoint = `${HomeEndpoint}/stores/visited`;
export const BulkFollowedStoresEndpoint = `${HomeEndpoint}/stores/followed`;
export const WidgetsPageEndpoint = `${HomeEndpoint}/widgets/data/{%%widgetId%%}`;

export const ConfigInfoEndpoint = `${CONSUMER}/api/v1/config`;
