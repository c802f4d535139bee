/** Answers a repeated argument with the result it gave before. */
export function rememberLast<Argument, Result>(compute: (argument: Argument) => Result) {
  let last: { argument: Argument; result: Result } | undefined;
  return (argument: Argument): Result => {
    if (!last || last.argument !== argument) last = { argument, result: compute(argument) };
    return last.result;
  };
}
