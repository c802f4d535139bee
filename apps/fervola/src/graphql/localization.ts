import { useReactiveVar } from '@apollo/client/react';
import { mergeLocalization } from '@fervola/shell/utilities/mergeLocalization';
import { useMemo } from 'react';
import { isLanguageUpdatedVariable } from './clientState';
import { englishTexts } from './englishTexts';

type Texts = typeof englishTexts;
type Plural = { one: string; other: string };

/** Dotted paths to every group and text. */
type KeyIn<Tree> = {
  [Key in keyof Tree & string]:
    | Key
    | (Tree[Key] extends string | string[] | Plural ? never : `${Key}.${KeyIn<Tree[Key]>}`);
}[keyof Tree & string];
type At<Tree, Path> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends keyof Tree
    ? At<Tree[Key], Rest>
    : never
  : Path extends keyof Tree
    ? Tree[Path]
    : never;

type TextKey = KeyIn<Texts>;
type Entry<Key extends TextKey> = At<Texts, Key> extends Plural ? string : At<Texts, Key>;
type Options = Record<string, string | number | undefined>;

const store = {
  translations: { en: englishTexts } as Record<string, unknown>,
  locale: 'en',
};
export default store;

const memberOf = (node: unknown, key: string) =>
  typeof node === 'object' && node !== null && Object.hasOwn(node, key)
    ? (node as Record<string, unknown>)[key]
    : undefined;

/** The text at a dotted key, or the whole group with its placeholders left as they are. */
export function localizedString<Key extends TextKey>(key: Key, options: Options = {}): Entry<Key> {
  let entry: unknown = store.translations[store.locale];
  for (const part of key.split('.')) entry = memberOf(entry, part);

  const { count } = options;
  if (count !== undefined) entry = memberOf(entry, Number(count) === 1 ? 'one' : 'other') ?? entry;
  if (typeof entry === 'string') {
    // Replaced by a function, as a "$" in a restaurant's name would have a meaning in a replacement text.
    entry = entry.replace(/%\{(\w+)\}/g, (_, name: string) => String(options[name] ?? ''));
  }
  return entry as Entry<Key>;
}

/** `localizedString` for components: read again once the server's texts are there. */
export function useUpdatedLocalization<Key extends TextKey>(key: Key, options?: Options): Entry<Key> {
  const isLanguageUpdated = useReactiveVar(isLanguageUpdatedVariable);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts change in place, which the flag tells.
  return useMemo(() => localizedString(key, options), [key, options, isLanguageUpdated]);
}

/** Lays the server's texts over the built-in ones; only its first locale counts. */
export function setDefaultTranslations(serverMap?: Record<string, unknown> | null) {
  const [locale] = Object.keys(serverMap ?? {});
  if (!serverMap || !locale) return;
  const merged = mergeLocalization(englishTexts, serverMap[locale]);
  store.translations = { en: englishTexts, [locale]: merged };
}

export function setLocale(locale: string) {
  store.locale = locale;
}
