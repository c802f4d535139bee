/** What the consumer service switches on and off; the host app knows it, too. */
export const CONFIG_INFO = {
  isNewServicesEnabled: false,
  dorivUnlocked: { enabled: false, storeName: '' },
  saveLaterXpWaitTimeInSecs: 30,
};
