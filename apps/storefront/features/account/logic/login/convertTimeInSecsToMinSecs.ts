const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** 75 is "01:15"; whole hours are left out. */
export const convertTimeInSecsToMinSecs = (seconds: number) =>
  `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;
