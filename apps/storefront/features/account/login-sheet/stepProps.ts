/** What every step of the sheet is given. */
export type StepProps = {
  onClose: () => void;
  /** Where the sheet was opened from; every event carries it. */
  analyticsContext: { entryPoint?: string; storeId?: string; cartId?: string };
};
