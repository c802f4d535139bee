const RIBBON = ['#F89A4B', '#F25C50', '#FC8491'];
const TEXTUAL = ['#FFF3E8', '#FEEFEC', '#FEEFF0', '#FFE8E9'];

/** The colours of a ticket, in the order in which the server names them. */
export function getGradients(colorMap?: Record<string, unknown> | null) {
  const named = (part: string) =>
    Object.entries(colorMap ?? {}).flatMap(([key, colour]) =>
      colour && PLACES.test(key) && key.startsWith(part) ? [colour as string] : [],
    );
  const ribbonGradient = named('headerRibbon');
  const textualGradient = named('textBackground');
  return {
    ribbonGradient: ribbonGradient.length ? ribbonGradient : RIBBON,
    textualGradient: textualGradient.length ? textualGradient : TEXTUAL,
  };
}

const PLACES = /^(?:headerRibbon(?:Top|Bottom)|textBackground)(?:Left|Right)$/;
