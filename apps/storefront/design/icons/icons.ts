/** Drawn on a grid of 24 by 24 unless `box` says otherwise. */
export type Drawing = { line?: string; solid?: string; box?: string };

const table = {
  ArrowLeft: { line: 'M20 12H4M10.5 5.5 4 12l6.5 6.5' },
  ArrowRight: { line: 'M4 12h16M13.5 5.5 20 12l-6.5 6.5' },
  ChevronDown: { line: 'M5.5 9 12 15.5 18.5 9' },
  ChevronLeft: { line: 'M15 5.5 8.5 12l6.5 6.5' },
  ChevronRight: { line: 'M9 5.5 15.5 12 9 18.5' },
  ChevronUp: { line: 'M5.5 15 12 8.5l6.5 6.5' },
  Close: { line: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  Minus: { line: 'M5 12h14' },
  Plus: { line: 'M12 5v14M5 12h14' },
} satisfies Record<string, Drawing>;

export type IconName = keyof typeof table;

export const ICONS: Partial<Record<string, Drawing>> = table;
