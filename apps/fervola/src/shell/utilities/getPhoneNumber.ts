/** The number behind the one "=" of a link. */
export function getPhoneNumber(link?: string | null) {
  const [, number = '', ...more] = link?.split('=') ?? [];
  return more.length ? '' : number;
}
