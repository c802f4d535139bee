/** The consumer service's feature switches, which the host app gets, too. */
export const CONFIG_INFO = {
  isNewServicesEnabled: false,
  dorivUnlocked: { enabled: false, storeName: '' },
  saveLaterXpWaitTimeInSecs: 30,
};
