import assert from 'node:assert/strict';
import { it } from 'node:test';
import { AREAS } from './seeds/areas.ts';
import { addressAt, placesLike, placeWithId } from './streets.ts';

it('knows every street and house that it finds at its point, too', () => {
  for (const { name, across, down, houses } of AREAS) {
    for (const title of [...across, ...down, ...houses.map(house => house.name)]) {
      const found = placesLike(`${title} ${name}`)[0];
      const place = placeWithId(found?.place_id ?? '');
      assert.match(
        addressAt(place?.lat ?? 0, place?.lng ?? 0)[0]?.formatted_address ?? '',
        new RegExp(title),
      );
    }
  }
});
