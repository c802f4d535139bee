/** Moves a colour such as "#02060C" towards white by that many percent. */
export function lightenColor(color: string, percent: number) {
  const channels = [1, 3, 5].map(start => {
    const channel = Number.parseInt(color.slice(start, start + 2), 16);
    const lighter = Math.round(channel + (255 - channel) * (percent / 100));
    return lighter.toString(16).padStart(2, '0');
  });
  return `#${channels.join('')}`;
}
