import type { StoreRecord } from './data/StoreDetail';

export const BlockType = { SOFT: 'SOFT', HARD: 'HARD' } as const;

/** Whether the platform has closed a store to shoppers. */
export const getCanBlockStore = ({ storeBlockInfo }: Pick<StoreRecord, 'storeBlockInfo'>) =>
  storeBlockInfo?.blocked === true && storeBlockInfo.blockType === BlockType.HARD;
