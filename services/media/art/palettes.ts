import type { Palette } from './paint.ts';

const palette = (
  wall: string,
  floor: string,
  main: string,
  second: string,
  accent: string,
  leaf: string,
): Palette => ({
  wall,
  floor,
  main,
  second,
  accent,
  leaf,
});

export const PALETTES: readonly Palette[] = [
  palette('#f0d9c4', '#dcb592', '#c4593a', '#f2e3cf', '#2f6f73', '#5d8a55'),
  palette('#d8e2d3', '#b3c4a8', '#4f7f62', '#f4ead6', '#e0893d', '#3f7350'),
  palette('#d3dfe8', '#a9bfce', '#2f5f8f', '#f3ece0', '#e5a23b', '#5a8f78'),
  palette('#f6dedb', '#e5b3ad', '#c9576b', '#fbeee2', '#3f6b6a', '#6a9463'),
  palette('#f4e3b8', '#e0bd76', '#d98a1f', '#fdf3dc', '#a5413c', '#64894a'),
  palette('#e2d7ea', '#bfa9cf', '#77518f', '#f6ecf0', '#e39a4a', '#6b9077'),
  palette('#cfe3df', '#98c1ba', '#23807c', '#f6eedd', '#de6a4f', '#3c8062'),
  palette('#eedfd0', '#cbab8a', '#86523a', '#f4e7d3', '#cf8f2e', '#6f8a4d'),
  palette('#f7dccb', '#eeb394', '#e0714a', '#fff1e1', '#38618c', '#6a9a6a'),
  palette('#dfe0f0', '#b4b7d8', '#4a4f9c', '#f4eff3', '#e07a63', '#5f9080'),
];
