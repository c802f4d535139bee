import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import {
  HeartIconFilledSelected,
  HeartIconFilledSelectedRDP,
  HeartIconUnfilledUnselected,
  HeartIconUnfilledUnselectedRDP,
} from '@fervola/design/icons';
import { HEART_ON_PAGE, HEART_ON_TILE } from '@fervola/design/icons/heartLooks';
import { ApolloContext, dinerVariable } from '@fervola/graphql/ApolloContext';
import { favouriteDictionaryVariable, proxyConfigVariable } from '@fervola/graphql/clientState';
import {
  MarkUnmarkFavoriteDocument,
  type MarkUnmarkFavoriteQuery,
} from '@fervola/graphql/generated/markUnmarkFavorite';
import { localizedString } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getActionForWishlisting, getRestroWishlisted } from '@fervola/shell/analytics/wishlisting';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { onRestaurantFavoriteEvent } from '@fervola/shell/host/hostBridge';
import { isAndroid } from '@fervola/shell/platformFlags';
import { showToast, type ToastType } from '@fervola/shell/toast';
import { HEART_VIEW, heartAnimations } from '@foundation/animations/heart';
import { LottieView } from '@platform/LottieView';
import { useScreen } from '@platform/useIsInFront';
import { useOnMount } from '@platform/useOnMount';
import { memo, useContext, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

type Props = {
  /** As the screen's own data say. A press since the start of the app takes precedence. */
  isFavorite?: boolean | null;
  restaurantId?: string | null;
  sourceScreen?: string;
  widget_name?: string | null;
  indexOfRxInListing?: number;
  customStyle?: StyleProp<ViewStyle>;
  collectionId?: string;
};
type Request = { favorite: boolean; entityId: string; entityType: number };

const RESTAURANT = 1;
const TILE_ICON = isAndroid ? { width: 42, height: 28 } : { width: 40, height: 26 };
const PAGE_ICON = { width: 32, height: 32 };
const TILE_ANIMATIONS = heartAnimations(HEART_ON_TILE);
const PAGE_ANIMATIONS = heartAnimations(HEART_ON_PAGE);

const warn = () =>
  showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), localizedString('ERROR.WARNING') as ToastType);

/** Marks a restaurant as a favourite, and says on every screen whether it is one. */
export const HeartComponent = memo(function HeartComponent(props: Props) {
  const isEnabled = useReactiveVar(proxyConfigVariable)?.isFavouriteEnabled;
  return isEnabled ? <Heart {...props} /> : null;
});

function Heart({
  isFavorite,
  restaurantId,
  sourceScreen,
  widget_name,
  indexOfRxInListing,
  customStyle,
  collectionId,
}: Props) {
  const changed = useReactiveVar(favouriteDictionaryVariable);
  const isMarked = changed[restaurantId ?? ''] ?? isFavorite ?? false;
  const [animation, setAnimation] = useState<{ file: object; run: number } | null>(null);
  const hasPlayed = useRef(false);
  const isAsking = useRef(false);
  const request = useRef<Request>(undefined);
  const client = useApolloClient();
  const { isInFront } = useScreen();
  const { updateHeaders } = useContext(ApolloContext);
  const isOnPage = sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL;

  useOnMount(() => {
    if (!isOnPage) return;
    const context = { restaurant_id: restaurantId ?? undefined, ...getRestroWishlisted(isFavorite) };
    logImpression(EVENTS.WISHLIST_VIEWED, { screen: sourceScreen, context: convertJsonToString(context) });
  });

  /** The icon returns once both the animation has ended and the server has answered. */
  function settle() {
    isAsking.current = false;
    if (hasPlayed.current) setAnimation(null);
  }

  // A login replaces the lists and this heart with them, so the client, which stays, waits for the answer.
  async function ask(wanted: Request) {
    request.current = wanted;
    isAsking.current = true;
    const diner = dinerVariable();
    const answer = await client
      .query({ query: MarkUnmarkFavoriteDocument, variables: wanted, fetchPolicy: 'no-cache' })
      .catch(() => undefined);
    if (request.current !== wanted) return;
    settle();
    if (diner !== dinerVariable()) return;
    if (answer) takeAnswer(wanted, answer.data?.markUnmarkFavorite);
    else warn();
  }

  function takeAnswer(asked: Request, answer?: MarkUnmarkFavoriteQuery['markUnmarkFavorite']) {
    if (answer?.success) {
      favouriteDictionaryVariable({ ...favouriteDictionaryVariable(), [asked.entityId]: asked.favorite });
      onRestaurantFavoriteEvent(asked.entityId, asked.favorite);
    } else if (answer?.link && isInFront()) {
      handleNavigation(answer.link, headers => updateHeaders(headers, () => ask(asked)));
    }
  }

  function toggle() {
    if (!restaurantId) {
      logNRCustomFervolaEvent('favouriteMark', 'restaurant ID is coming empty');
      warn();
      return;
    }
    hasPlayed.current = false;
    const { mark, unmark } = isOnPage ? PAGE_ANIMATIONS : TILE_ANIMATIONS;
    setAnimation(last => ({ file: isMarked ? unmark : mark, run: (last?.run ?? 0) + 1 }));
    ask({ favorite: !isMarked, entityId: restaurantId, entityType: RESTAURANT });
    const context = {
      collection_id: collectionId ?? '',
      restaurant_id: restaurantId,
      widget_title: widget_name ?? undefined,
      action: getActionForWishlisting(isMarked),
    };
    logClickEvent(EVENTS.WISHLIST_CLICKED, {
      screen: sourceScreen,
      position: indexOfRxInListing,
      context: convertJsonToString(context),
    });
  }

  const Full = isOnPage ? HeartIconFilledSelectedRDP : HeartIconFilledSelected;
  const Empty = isOnPage ? HeartIconUnfilledUnselectedRDP : HeartIconUnfilledUnselected;
  const Icon = isMarked ? Full : Empty;

  return (
    <TouchableOpacity
      testID={isMarked ? 'heart_marked' : 'heart_unmarked'}
      accessibilityRole="switch"
      accessibilityLabel="Favourite"
      aria-checked={isMarked}
      activeOpacity={0.5}
      hitSlop={8}
      onPress={toggle}
      style={[styles.corner, isOnPage && styles.onPage, customStyle]}
    >
      {animation ? (
        <LottieView
          key={animation.run}
          testID="lottieViewHeart"
          source={animation.file as never}
          autoPlay
          loop={false}
          resizeMode="contain"
          onAnimationFinish={() => {
            hasPlayed.current = true;
            if (!isAsking.current) setAnimation(null);
          }}
          style={styles.animation}
        />
      ) : (
        <Icon {...(isOnPage ? PAGE_ICON : TILE_ICON)} />
      )}
    </TouchableOpacity>
  );
}

const PAGE_BOX = isAndroid ? 34 : 29;

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    ...TILE_ICON,
    alignItems: 'center',
    justifyContent: 'center',
  },
  onPage: { width: PAGE_BOX, height: PAGE_BOX },
  // Larger than the icon that it replaces, with the same centre.
  animation: { position: 'absolute', width: HEART_VIEW, height: 50 },
});
