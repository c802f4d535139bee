export type NewCard = {
  cardNumber?: string;
  cardExpiryMM?: string;
  cardExpiryYY?: string;
  cvv?: string;
  cardHolderName?: string;
  /** The card is saved unless this is false. */
  saveMethod?: boolean;
};

export type SavedCard = { type: 'SAVED'; cvv: string; cardId: string };

type CardRecord = NewCard & { cardId?: string };

/** Whether the card's data is complete; only the gateway knows whether it is correct. */
export function isCardDetailsValid(card: CardRecord | null | undefined, isSaved: boolean): boolean {
  if (!card) return false;
  const { cardId, cardNumber = '', cardExpiryMM, cardExpiryYY, cvv = '', cardHolderName } = card;
  if (cvv.length < 3) return false;
  if (isSaved) return Boolean(cardId);
  return (
    cardNumber.length >= 13 &&
    cardExpiryMM?.length === 2 &&
    cardExpiryYY?.length === 2 &&
    Boolean(cardHolderName)
  );
}
