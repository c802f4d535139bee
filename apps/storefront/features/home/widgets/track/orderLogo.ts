const SIZE = 42;

export const orderLogo = <Id>(id: Id) => ({ id, width: SIZE, height: SIZE });
