const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** 75 → "01:15"; hours count as minutes. */
export const convertTimeInSecsToMinSecs = (seconds: number) =>
  `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;
