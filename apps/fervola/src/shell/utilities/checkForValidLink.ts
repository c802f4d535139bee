/** Servers write "na" where there is no link. */
export function checkForValidLink(link?: string | null) {
  return link && link !== 'na' ? link : undefined;
}
