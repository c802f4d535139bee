import { HttpClient } from '@platform/HttpClient';
import { getMediaCloudname, getMediaHost } from '@storefront/shell/AppConfig';
import { readRecords } from '@storefront/shell/api/readRecords';
import { withoutNulls } from '@storefront/shell/api/withoutNulls';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { useData } from '@storefront/shell/dataCache/useData';

export type Question = {
  title: string;
  description?: string;
  /** The label of a button that writes to the support desk. */
  ctaText?: string;
  dorivSupportEmailID?: string;
};

type HelpTopic = { topic: string; details: Question[] };
export type HelpCategory = { topic: string; details: HelpTopic[] };

type FaqDocument = { faqs: Question[] };
type HelpDocument = Record<string, HelpCategory>;

const FAQ_FAILED = 'Could not fetch FAQ';
const HELP_FAILED = 'Unable to fetch Help';

export const folderName = 'static-assets';

// Cache-busting: the texts are loaded anew once per start.
const folder = `${getMediaHost()}/${getMediaCloudname()}/v${Date.now()}/${folderName}`;
const client = new HttpClient();

async function fetchDocument<Document>(file: string, failureText: string): Promise<Document> {
  let body: unknown;
  try {
    body = await client.get({ endpoint: `${folder}/${file}` });
  } catch (cause) {
    throw new Error(failureText, { cause });
  }
  // A body that isn't JSON arrives as a text.
  if (!body || typeof body !== 'object') throw new Error(failureText);
  return withoutNulls(body) as Document;
}

const readQuestions = (list?: Question[]) => readRecords(list, ({ title }) => title);
const readTopics = (list?: HelpTopic[]) =>
  readRecords(list, ({ topic }) => topic).map(topic => ({ ...topic, details: readQuestions(topic.details) }));

export async function fetchFAQApi(): Promise<FaqDocument> {
  const { faqs } = await fetchDocument<Partial<FaqDocument>>('consumer_faq.json', FAQ_FAILED);
  if (!Array.isArray(faqs)) throw new Error(FAQ_FAILED);
  return { faqs: readQuestions(faqs) };
}

export async function fetchHelpApi(): Promise<HelpDocument> {
  const document = await fetchDocument<HelpDocument>('consumer_help.json', HELP_FAILED);
  const categories = Object.entries(document).filter(([, category]) => category?.topic);
  if (!categories.length) throw new Error(HELP_FAILED);
  return Object.fromEntries(
    categories.map(([key, category]) => [key, { ...category, details: readTopics(category.details) }]),
  );
}

export const Faq = defineEndpoint({ name: 'Faq', key: () => 'faq', fetch: fetchFAQApi });
export const Help = defineEndpoint({ name: 'Help', key: () => 'help', fetch: fetchHelpApi });

/** The help texts; the screen waits while they load. */
export const useHelpData = () => useData(Help());

/** The topics of a category; none if a link names one that doesn't exist. */
export function useHelpTopics(category: string): HelpTopic[] {
  const help = useHelpData();
  return (Object.hasOwn(help, category) && help[category]?.details) || [];
}
