/**
 * The host's data about the session, the shopper, the device and the location. Any field may be missing or
 * invalid.
 */
export type HostHeaders = Readonly<Record<string, unknown>>;

const recordOf = (value: unknown): HostHeaders =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as HostHeaders) : {};

/** Merges the host's headers with what it knows of the user; null when the host gave neither. */
export function mergeHostHeaders(headers: unknown, user: unknown): HostHeaders | null {
  const merged: Record<string, unknown> = { ...recordOf(headers) };
  for (const [name, value] of Object.entries(recordOf(user))) merged[name] = value ?? merged[name];
  return Object.keys(merged).length ? merged : null;
}

/** A header as text; empty when it is missing or is neither text nor number. */
export function headerText(headers: HostHeaders | null, name: string): string {
  const value = headers?.[name];
  return typeof value === 'string' || (typeof value === 'number' && Number.isFinite(value))
    ? String(value)
    : '';
}
