import { platformOS } from '@platform/platformOS';
import { useScreen } from '@platform/useIsInFront';
import { useOnMount } from '@platform/useOnMount';
import { useIsFocused } from '@react-navigation/native';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { RateOrder } from '@storefront/features/orders/data/orders';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ApiError } from '@storefront/shell/api/ApiError';
import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { noteSession } from '@storefront/shell/shopperSession';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Emoji } from '@storefront/ui-kit/media/Emoji';
import { StarRating } from '@storefront/ui-kit/widgets/StarRating';
import { type ReactNode, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTitle, REVIEW_COPIES } from '../copies';
import { REVIEW_EVENTS } from '../events';
import { ImageUpload } from './ImageUpload';

type Props = {
  orderId: string;
  orderKey?: string;
  storeId: string;
  defaultRating?: number;
  /** Called once the rating is stored. */
  formSubmit: () => void;
};

const MAX_LENGTH = 300;
/** The code of a refusal whose text is meant for the shopper. */
const EXPLAINED = 31;

const NOT_SENT = `${REVIEW_COPIES.SNACKBAR_FAILURE_TEXT_PREFIX.trim()}${REVIEW_COPIES.SNACKBAR_FAILURE_TEXT_SUFFIX}`;
const FAILED = (
  <Text category="b3" weight="medium" color="color-basic-0">
    {REVIEW_COPIES.SNACKBAR_FAILURE_TEXT_PREFIX}
    <Emoji id="sad_emoji" width={16} height={16} />
    {REVIEW_COPIES.SNACKBAR_FAILURE_TEXT_SUFFIX}
  </Text>
);

/** Stars, with an optional text and photo. */
export function RatingAndReviewForm({ orderId, orderKey, storeId, defaultRating = 0, formSubmit }: Props) {
  const { value: theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isDesktop = useIsDesktopWeb();
  const isFocused = useIsFocused();
  const { isInFront } = useScreen();
  const [showToast] = useToast();
  const [value, setValue] = useState(defaultRating);
  const [description, setDescription] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const [imageIds, setImageIds] = useState<string[]>([]);
  const [failure, setFailure] = useState<ReactNode>();
  const context = { orderId, storeId };

  useOnMount(() => Analytics.impressionEvent({ category: REVIEW_EVENTS.SUBMIT, context }));

  const [submit, isSaving] = useRun(async () => {
    const hasSessionLasted = noteSession();
    Keyboard.dismiss();
    setFailure(undefined);
    Analytics.clickEvent({
      category: REVIEW_EVENTS.SUBMIT,
      context: {
        ...context,
        ratingStars: value,
        feedback: description,
        isImageUploaded: imageIds.length > 0,
      },
    });
    try {
      await sendChange(RateOrder({ orderId, orderKey, value, description, imageIds }));
      if (hasSessionLasted()) formSubmit();
    } catch (error) {
      Logger.recordError(error);
      if (!hasSessionLasted()) return;
      const isExplained = error instanceof ApiError && error.errorCode === EXPLAINED;
      const explanation = isExplained && error.message.trim();
      setFailure(explanation || FAILED);
      if (!isInFront()) showToast(explanation || NOT_SENT);
    }
  });

  const pressStar = (ratingStars: number) => {
    setValue(ratingStars);
    Analytics.clickEvent({ category: REVIEW_EVENTS.STAR, context: { orderId, ratingStars, storeId } });
  };

  return (
    <KeyboardAwareView
      enabled={isFocused}
      behavior={platformOS === 'ios' ? 'padding' : undefined}
      style={{ backgroundColor: theme['color-background-primary'] }}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.body, isDesktop && styles.inDialog]}
      >
        <CdnImage
          key={value}
          id={`static-assets/${value}-star-rating`}
          width={isDesktop ? 220 : 200}
          height={isDesktop ? 88 : 80}
          resizeMode="contain"
          testID="banner"
        />
        <StarRating
          ratingCount={defaultRating}
          showFilled
          starColor="color-basic-30"
          iconSize={isDesktop ? 32 : undefined}
          onPress={pressStar}
          style={styles.stars}
        />
        <Text category="h5" style={styles.title} testID="review-title">
          {getTitle(value)}
        </Text>
        <Input
          value={description}
          onChangeText={setDescription}
          onFocus={() => setIsTyping(true)}
          onBlur={() => {
            setIsTyping(false);
            Analytics.clickEvent({ category: REVIEW_EVENTS.FEEDBACK, context });
          }}
          label={isDesktop && (isTyping || description) ? REVIEW_COPIES.INPUT_LABEL : undefined}
          placeholder={REVIEW_COPIES.INPUT_PLACEHOLDER}
          multiline
          maxLength={MAX_LENGTH}
          showCounter
          spellCheck={false}
          style={styles.input}
          testID="review-form"
        />
        <ImageUpload imageIds={imageIds} setImageIds={setImageIds} orderId={orderId} storeId={storeId} />
      </ScrollView>
      <Surface
        elevation={isDesktop ? 0 : 4}
        style={[styles.footer, !isDesktop && { paddingHorizontal: 16, paddingBottom: bottom + 16 }]}
      >
        <ActionButton size="large" loading={isSaving} onPress={submit} testID="submit-btn">
          {isDesktop ? REVIEW_COPIES.SUBMIT_REVIEW_BTN_TEXT : REVIEW_COPIES.SUBMIT_BTN_TEXT}
        </ActionButton>
      </Surface>
      <Snackbar
        isActive={failure !== undefined}
        onSnackBarDismiss={() => setFailure(undefined)}
        accessoryLeft={<SvgIcon icon="InfoFilled" width={18} height={18} color="color-critical" />}
        style={[styles.snackbar, { bottom: bottom + FOOTER_HEIGHT }]}
      >
        {failure}
      </Snackbar>
    </KeyboardAwareView>
  );
}

const FOOTER_HEIGHT = 100;

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', padding: 16 },
  inDialog: { padding: 0 },
  stars: { marginVertical: 24 },
  title: { textAlign: 'center' },
  input: { alignSelf: 'stretch', height: 104, marginTop: 16, marginBottom: 32 },
  footer: { paddingTop: 16 },
  snackbar: { left: 24, right: 24, borderRadius: 12 },
});
