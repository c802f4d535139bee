export const isEmpty = (record: object) => Object.keys(record).length === 0;
