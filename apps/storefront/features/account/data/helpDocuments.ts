import { HttpClient } from '@platform/HttpClient';
import { getMediaCloudname, getMediaHost } from '@storefront/shell/AppConfig';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { useData } from '@storefront/shell/dataCache/useData';

export type Question = {
  title: string;
  description?: string;
  /** Of a button that writes to the support desk. */
  ctaText?: string;
  dorivSupportEmailID?: string;
};

export type HelpTopic = { topic: string; details?: Question[] };
export type HelpCategory = { topic: string; details?: HelpTopic[] };

type FaqDocument = { faqs?: Question[] };
type HelpDocument = Record<string, HelpCategory>;

export const folderName = 'static-assets';

// The time gets past old copies once a start.
const folder = `${getMediaHost()}/${getMediaCloudname()}/v${Date.now()}/${folderName}`;
const client = new HttpClient();

async function fetchDocument<Document>(
  file: string,
  isDocument: (body: Partial<Record<string, unknown>>) => boolean,
  failureText: string,
): Promise<Document> {
  let body: unknown;
  try {
    body = await client.get({ endpoint: `${folder}/${file}` });
  } catch (cause) {
    throw new Error(failureText, { cause });
  }
  // Of a body that isn't JSON, or is another document, a page would show nothing.
  if (!isDocument(Object(body))) throw new Error(failureText);
  return body as Document;
}

export const fetchFAQApi = () =>
  fetchDocument<FaqDocument>('consumer_faq.json', ({ faqs }) => Array.isArray(faqs), 'Could not fetch FAQ');

export const fetchHelpApi = () =>
  fetchDocument<HelpDocument>(
    'consumer_help.json',
    body => Object.values(body).some(category => typeof Object(category).topic === 'string'),
    'Unable to fetch Help',
  );

export const Faq = defineEndpoint({ name: 'Faq', key: () => 'faq', fetch: fetchFAQApi });
export const Help = defineEndpoint({ name: 'Help', key: () => 'help', fetch: fetchHelpApi });

/** The help texts; the screen waits while they load. */
export const useHelpData = () => useData(Help());
