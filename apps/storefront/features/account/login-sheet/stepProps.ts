/** The props of every step of the sheet. */
export type StepProps = {
  onClose: () => void;
  /** How the sheet was opened; every event carries it. */
  analyticsContext: { entryPoint?: string; storeId?: string; cartId?: string };
};
