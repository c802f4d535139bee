/** The chat service reaches a shopper's phones by this name; no token of the device is involved. */
export async function getPushNotificationToken(userId: string): Promise<string> {
  return `customer_${userId}`;
}
