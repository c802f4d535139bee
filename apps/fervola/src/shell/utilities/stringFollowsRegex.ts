/** Whether the server's pattern matches anywhere in the text; a broken pattern matches nothing. */
export function stringFollowsRegex(pattern: string, text: string) {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return false;
  }
}
