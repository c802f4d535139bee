import { ThemeRegistry } from '@storefront/design/theme/ThemeRegistry';
import { renderHook } from '@testing-library/react-native';
import { useApplyStoreTheme } from './useApplyStoreTheme';

async function primaryOf(slug: string, brandColor?: string) {
  const { result } = await renderHook(() => useApplyStoreTheme(slug, brandColor));
  return ThemeRegistry.get(result.current)?.['color-primary'];
}

it('colours each store by its own seller, also after another store and after a change', async () => {
  expect(await primaryOf('lune', '#0B7A75')).toBe('#0B7A75');
  expect(await primaryOf('sol', '#FCCD16')).toBe('#B68700');
  expect(await primaryOf('lune', '#0B7A75')).toBe('#0B7A75');
  expect(await primaryOf('lune', '#683896')).toBe('#683896');
  expect(await primaryOf('lune')).toBe('#683896');
});

it('keeps a theme while nothing changes, so that the store is not drawn anew', async () => {
  await primaryOf('lune', 'no colour');
  const theme = ThemeRegistry.get('lune');
  await primaryOf('lune', 'no colour');
  expect(ThemeRegistry.get('lune')).toBe(theme);
});

it.each(['light', 'dark'])("leaves the app's own theme alone when a store is called %s", async slug => {
  const ours = ThemeRegistry.get(slug);
  expect(await primaryOf(slug, '#0B7A75')).toBe('#0B7A75');
  expect(ThemeRegistry.get(slug)).toBe(ours);
});

it.each([undefined, '', 'javascript', '#12', 7 as never])('takes the app’s colour for %p', async color => {
  expect(await primaryOf(`store of ${color}`, color)).toBe('#B52A6B');
});
