export type Shopper = {
  id: string;
  userId: string;
  name: string;
  token: string;
};

export const SHOPPERS: Shopper[] = [
  { id: 'meera', userId: '1001', name: 'Meera Iyer', token: 'token-meera' },
  { id: 'arjun', userId: '1002', name: 'Arjun Rao', token: 'token-arjun' },
];
