/** The chat service addresses a shopper's phones by this name, without a token of the device. */
export async function getPushNotificationToken(userId: string): Promise<string> {
  return `customer_${userId}`;
}
