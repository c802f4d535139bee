import { growingField } from '@platform/growingField';
import { hapticSuccess } from '@platform/hapticTap';
import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { textStyle } from '@storefront/design/text/textStyle';
import { noFocusRing } from '@storefront/design/theme/noFocusRing';
import { useTheme } from '@storefront/design/theme/useTheme';
import {
  feedbackSubmitApi,
  SAVE_FEEDBACK_ERROR_MSG,
} from '@storefront/features/account/data/feedbackSubmitApi';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import type { FeedbackOptions } from '../data/ClearCartFeedbackOptions';
import { ALL_CARTS, SAVED_CARTS_EVENTS } from './events';
import { WidgetPresser } from './WidgetPresser';

type Props = {
  options?: FeedbackOptions;
  isBulk?: boolean;
  storeId?: string;
  cartId?: string;
  /** The carts are cleared, so the card may close. */
  canEnableFeedbackCta: boolean;
  /** The feedback was sent. */
  onPressCta: () => void;
  onPressClose: () => void;
  /** Called for everything that the shopper chooses or writes. */
  commonCb?: () => void;
  onScrollToIndex?: () => void;
};

/** A shorter text says nothing. */
const SHORTEST_TEXT = 6;

export function GenericFeedbackContent({
  options: { title = '', multiSelectOptions = [], inputTextOptionConfig: field } = {},
  isBulk = false,
  storeId,
  cartId,
  canEnableFeedbackCta,
  onPressCta,
  onPressClose,
  commonCb,
  onScrollToIndex,
}: Props) {
  const { value } = useTheme();
  const [showToast] = useToast();
  const [chosen, setChosen] = useState<string[]>([]);
  const [text, setText] = useState('');
  const [hasFocus, setHasFocus] = useState(false);

  const event = {
    category: SAVED_CARTS_EVENTS.CART_CLEARING_REASON,
    context: isBulk ? ALL_CARTS : cartId,
  };
  useOnMount(() => Analytics.impressionEvent(event));

  const written = text.trim();
  const feedbacks = written.length < SHORTEST_TEXT ? chosen : [...chosen, written];
  const [send, isSending] = useRun(async () => {
    Analytics.clickEvent({ ...event, label: JSON.stringify(feedbacks) });
    try {
      await feedbackSubmitApi({ body: { feedbacks, storeId, cartId, bulk: isBulk } });
      onPressCta();
    } catch (error) {
      Logger.recordError(error);
      showToast(SAVE_FEEDBACK_ERROR_MSG);
    }
  });

  const toggle = (option: string) => {
    setChosen(held => (held.includes(option) ? held.filter(one => one !== option) : [...held, option]));
    commonCb?.();
  };
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Text weight="bold" numberOfLines={1} style={styles.wide}>
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={16}
          disabled={!canEnableFeedbackCta}
          onPress={onPressClose}
        >
          <SvgIcon icon="Close" width={14} height={14} color="color-basic-60" />
        </Pressable>
      </View>
      {multiSelectOptions.length > 0 && (
        <View style={styles.options}>
          {multiSelectOptions.map(option => (
            <MultiSelectOption
              key={option}
              optionValue={option}
              isChosen={chosen.includes(option)}
              onPress={toggle}
            />
          ))}
        </View>
      )}
      {(field || multiSelectOptions.length > 0) && (
        <View style={[styles.row, styles.bottom]}>
          {field ? (
            <TextInput
              aria-label={field.placeholder}
              placeholder={field.placeholder}
              placeholderTextColor={value['color-basic-45']}
              maxLength={field.maxCharacterLimit}
              value={text}
              onChangeText={next => {
                setText(next);
                commonCb?.();
              }}
              onFocus={() => {
                setHasFocus(true);
                onScrollToIndex?.();
              }}
              onBlur={() => setHasFocus(false)}
              multiline
              submitBehavior="blurAndSubmit"
              returnKeyType="done"
              autoCorrect={false}
              autoCapitalize="none"
              spellCheck={false}
              allowFontScaling={false}
              style={[
                textStyle('b2'),
                growingField,
                noFocusRing,
                styles.field,
                {
                  color: value['color-basic-100'],
                  borderColor: value[hasFocus ? 'color-positive-500' : 'color-basic-15'],
                },
              ]}
            />
          ) : (
            <View style={styles.wide} />
          )}
          <FeedbackCta
            isCtaActive={canEnableFeedbackCta && !isSending && feedbacks.length > 0}
            onPress={send}
          />
        </View>
      )}
    </Card>
  );
}

type OptionProps = { optionValue: string; isChosen: boolean; onPress: (optionValue: string) => void };

function MultiSelectOption({ optionValue, isChosen, onPress }: OptionProps) {
  const { value } = useTheme();
  return (
    <WidgetPresser
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      animationDuration={100}
      callback={() => onPress(optionValue)}
      style={[
        styles.option,
        isChosen
          ? { borderColor: value['color-positive-200'], backgroundColor: value['color-positive-25'] }
          : { borderColor: value['color-basic-15'] },
      ]}
    >
      <Text category="b3" weight="medium">
        {optionValue}
      </Text>
    </WidgetPresser>
  );
}

type CtaProps = { isCtaActive: boolean; onPress: () => void };

function FeedbackCta({ isCtaActive, onPress }: CtaProps) {
  const { value } = useTheme();
  return (
    <WidgetPresser
      accessibilityLabel="Send"
      animationDuration={200}
      disabled={!isCtaActive}
      onPress={hapticSuccess}
      callback={onPress}
      style={[
        styles.send,
        isCtaActive
          ? { borderRadius: 30, backgroundColor: value['color-primary'] }
          : { backgroundColor: value['color-basic-5'] },
      ]}
    >
      <SvgIcon
        icon="SendFilled"
        width={24}
        height={24}
        color={isCtaActive ? 'color-basic-0' : 'color-basic-30'}
      />
    </WidgetPresser>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bottom: { alignItems: 'flex-end' },
  wide: { flex: 1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: { paddingHorizontal: 12, paddingVertical: 8, borderWidth: 1, borderRadius: 8 },
  field: { flex: 1, minHeight: 52, maxHeight: 134, padding: 16, borderWidth: 1, borderRadius: 12 },
  send: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
