import { FAULT_NAMES, type FaultName } from './faults.ts';
import type { Outcome } from './replay.ts';

export type Cell = Omit<Outcome, 'letters'> & {
  journey: string;
  request: string;
  fault: FaultName;
  letters: string;
};

export const hasFailed = ({ letters, failure }: Cell) => Boolean(letters || failure);

export function describe(cell: Cell) {
  const { letters, journey, request, fault, stuck, place, untruth, failure, errors, wayOn } = cell;
  const facts = [
    (stuck || failure) && `at ${place}`,
    untruth,
    failure,
    errors[0]?.split('\n')[0],
    wayOn && `way on: ${wayOn}`,
  ];
  return `✗ ${letters || '?'}  ${journey} | ${request} | ${fault}: ${facts.filter(Boolean).join('; ')}`;
}

function markOf({ letters, failure, hits, wayOn }: Cell) {
  if (letters) return letters;
  if (failure) return '?';
  if (!hits) return '-';
  return wayOn ? wayOn.charAt(0) : '.';
}

/** A table for each journey, with a row for each request and a column for each fault. */
export function tableOf(cells: readonly Cell[]) {
  const columns = (marks: string[]) => marks.map(mark => mark.padEnd(11)).join('');
  const lines: string[] = [];
  for (const [journey = '', own = []] of Map.groupBy(cells, cell => cell.journey)) {
    lines.push('', journey, ' '.repeat(62) + columns(FAULT_NAMES));
    for (const [request, row] of Map.groupBy(own, cell => cell.request)) {
      const marks = FAULT_NAMES.map(name => {
        const cell = row.find(({ fault }) => fault === name);
        return cell ? markOf(cell) : '';
      });
      lines.push(`  ${request.slice(0, 58).padEnd(60)}${columns(marks)}`);
    }
  }
  return [
    ...lines,
    '',
    `${cells.length} faults met, ${cells.filter(hasFailed).length} leave the shopper alone`,
  ].join('\n');
}
