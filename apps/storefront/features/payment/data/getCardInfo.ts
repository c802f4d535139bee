import { HttpClient } from '@platform/HttpClient';
import { AppConfig } from '@storefront/shell/AppConfig';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';

type CardInfo = {
  /** The card's network, in capitals. */
  brand?: string;
  error_code?: unknown;
  error_message?: string;
};

/** The service doesn't know a card with these digits. */
export class UnknownCard extends Error {
  override readonly name = 'UnknownCard';
}

const TEMPLATE = `${AppConfig.JUSPAY_ENDPOINT}/cardbins/{%%cardBin%%}`;
const http = new HttpClient();

/** The details of a card, by its first six digits. */
export async function getCardInfo({ cardBin }: { cardBin: string }): Promise<CardInfo | null> {
  const info = await http.get<CardInfo | null>({
    endpoint: fillEndpoint(TEMPLATE, { cardBin }),
    recordedAs: TEMPLATE,
  });
  if (info?.error_code) throw new UnknownCard(info.error_message);
  return info;
}
