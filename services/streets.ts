import { chanceFor } from './media/art/paint.ts';
import { AREAS, type AreaSeed } from './seeds/areas.ts';

/** The distance between two streets, in degrees. */
export const BLOCK = 0.0012;
/** An area's radius in degrees. */
const REACH = 0.02;

type Way = 'across' | 'down';

/** The latitude of a street from west to east, or the longitude of one from south to north. */
export const placeOfStreet = (way: Way, at: number) =>
  (at + 0.3 * (chanceFor(`${way} ${at}`)() - 0.5)) * BLOCK;

/** The street nearest to a latitude or longitude, and its distance. */
function nearestStreet(way: Way, degrees: number) {
  const near = Math.round(degrees / BLOCK);
  return [near - 1, near, near + 1]
    .map(at => ({ way, at, distance: Math.abs(placeOfStreet(way, at) - degrees) }))
    .reduce((one, other) => (other.distance < one.distance ? other : one));
}

export const areaAt = (lat: number, lng: number) =>
  AREAS.find(area => Math.abs(area.lat - lat) < REACH && Math.abs(area.lng - lng) < REACH);

const middleOf = (area: AreaSeed, way: Way) => nearestStreet(way, way === 'across' ? area.lat : area.lng).at;

export function nameOfStreet(area: AreaSeed, way: Way, at: number) {
  const names = area[way];
  const turn = (at - middleOf(area, way)) % names.length;
  return names.at(turn) as string;
}

type Place = { id: string; title: string; area: AreaSeed; lat: number; lng: number };

const townOf = ({ name, city, state }: AreaSeed) => `${name}, ${city}, ${state}`;

/** All places that a search can find. */
const PLACES: readonly Place[] = AREAS.flatMap(area => {
  const [row, column] = [middleOf(area, 'across'), middleOf(area, 'down')];
  // Halfway between two corners, so that the point lies on one street only.
  const street = (way: Way, turn: number): Place => ({
    id: `${area.id}-${way}-${turn}`,
    title: area[way][turn] as string,
    area,
    lat: way === 'across' ? placeOfStreet(way, row + turn) : (row + 0.5) * BLOCK,
    lng: way === 'down' ? placeOfStreet(way, column + turn) : (column + 0.5) * BLOCK,
  });
  return [
    { id: area.id, title: area.name, area, lat: area.lat, lng: area.lng },
    ...area.across.map((_, turn) => street('across', turn)),
    ...area.down.map((_, turn) => street('down', turn)),
    ...area.houses.map(({ name, north, east }, at) => ({
      id: `${area.id}-house-${at}`,
      title: name,
      area,
      lat: (row + north) * BLOCK,
      lng: (column + east) * BLOCK,
    })),
  ];
});

export const placeWithId = (id: string) => PLACES.find(place => place.id === id);

export function placesLike(text: string) {
  const words = text.toLowerCase().split(/\W+/).filter(Boolean);
  if (!words.length) return [];
  return PLACES.filter(({ title, area }) => {
    const full = `${title} ${townOf(area)}`.toLowerCase();
    return words.every(word => full.includes(word));
  })
    .slice(0, 8)
    .map(({ id, title, area }) => {
      const town = title === area.name ? `${area.city}, ${area.state}` : townOf(area);
      return {
        place_id: id,
        description: `${title}, ${town}`,
        structured_formatting: { main_text: title, secondary_text: town },
      };
    });
}

const HOUSE = BLOCK / 8;

/** The address at a point; undefined outside of the known towns. */
export function addressAt(lat: number, lng: number) {
  const area = areaAt(lat, lng);
  if (!area) return [];

  const across = nearestStreet('across', lat);
  const down = nearestStreet('down', lng);
  const { way, at } = across.distance < down.distance ? across : down;
  const street = nameOfStreet(area, way, at);
  const number = 1 + (Math.floor((way === 'across' ? lng : lat) / HOUSE) % 96);
  const house = PLACES.find(
    place =>
      place.id.startsWith(`${area.id}-house`) &&
      Math.abs(place.lat - lat) < HOUSE &&
      Math.abs(place.lng - lng) < HOUSE,
  );
  const parts = {
    premise: house?.title,
    sublocality: street,
    locality: area.name,
    city: area.city,
    state: area.state,
    country: 'India',
    postal_code: area.postalCode,
  };
  return [
    {
      geometry: { location: { lat, lng } },
      formatted_address: `${house ? `${house.title}, ` : ''}${number}, ${street}, ${townOf(area)}${area.postalCode ? ` ${area.postalCode}` : ''}, India`,
      address_components: Object.entries(parts).flatMap(([type, name]) =>
        name ? [{ long_name: name, types: [type, 'political'] }] : [],
      ),
    },
  ];
}
