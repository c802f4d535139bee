import type { Asker } from './diners.ts';
import { nearby } from './feed/home.ts';
import { type PageOffset, pageFrom } from './feed/pages.ts';
import { dishPicture, picturesOf } from './media.ts';
import { RESTAURANTS, type Restaurant, restaurantOf, restaurantsNear } from './restaurants.ts';
import { kilometres, listed } from './tiles.ts';
import { heading, link, points, widget } from './widgets.ts';

const requestId = () => `request-${Date.now().toString(36)}`;

const has = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase().trim());

const colours = { textColour: 'text_Button_Secondary', bgColour: 'primary_Sub', gradientStyle: null };

/** The city's cuisines, each with its number of restaurants. */
function cuisinesOf(restaurants: Restaurant[]) {
  const counts = new Map<string, number>();
  for (const cuisine of restaurants.flatMap(({ cuisines }) => cuisines)) {
    counts.set(cuisine, (counts.get(cuisine) ?? 0) + 1);
  }
  return [...counts];
}

/** The city's neighbourhoods, each with its number of restaurants. */
function localitiesOf(restaurants: Restaurant[]) {
  const counts = new Map<string, number>();
  for (const { locality } of restaurants) counts.set(locality, (counts.get(locality) ?? 0) + 1);
  return [...counts];
}

const resultsFor = (type: string, text: string) => link(`exploration/${type}/${encodeURIComponent(text)}`);

const inWords = (count: number) => `${count} restaurant${count === 1 ? '' : 's'}`;

type Suggest = { str?: string; source?: string };

export function searchSuggestions({ str = '', source }: Suggest, { place }: Asker) {
  const restaurants = restaurantsNear(place);
  const isPaying = source === 'PAYMENT';
  const cuisines = cuisinesOf(restaurants)
    .filter(([name]) => !isPaying && has(name, str))
    .slice(0, 3)
    .map(([name, count]) => ({
      type: 'Cuisine',
      id: name,
      name,
      imageId: dishPicture('thali', name.replace(/\W/g, '')),
      additionalInfo: inWords(count),
      cta: resultsFor('cuisine', name),
    }));
  const localities = localitiesOf(restaurants)
    .filter(([name]) => !isPaying && has(name, str))
    .slice(0, 2)
    .map(([name, count]) => ({
      type: 'Location',
      id: name,
      name,
      imageId: restaurants.filter(({ locality }) => locality === name).flatMap(picturesOf)[1],
      additionalInfo: inWords(count),
      cta: resultsFor('location', name),
    }));
  const found = restaurants.filter(({ name, locality }) => has(name, str) || has(locality, str)).slice(0, 12);
  const suggestions = [
    ...cuisines,
    ...localities,
    ...found.map(restaurant => ({
      type: 'Restaurant',
      id: restaurant.id,
      name: restaurant.name,
      imageId: picturesOf(restaurant)[0],
      location: restaurant.locality,
      rating: restaurant.rating.toFixed(1),
      distance: kilometres(place, restaurant),
      offerInfo: `Flat ${restaurant.discount}% off`,
      offerInfoV2: `Flat ${restaurant.discount}% off`,
      offerPresentation: colours,
      cta: resultsFor('restaurant', restaurant.id),
    })),
  ];

  return {
    type: 'SUGGESTIONS',
    requestId: requestId(),
    // Without a list the app says that there are no results.
    data: suggestions.length ? suggestions : null,
  };
}

type Explore = { id?: string; type?: string; query?: string; pageOffset?: PageOffset };

export function searchExploration({ id, type, query = '', pageOffset }: Explore, asker: Asker) {
  const restaurants = restaurantsNear(asker.place);
  const chosen = type === 'Restaurant' ? restaurantOf(id) : undefined;
  const isAlike = (other: Restaurant) => chosen?.cuisines.some(cuisine => other.cuisines.includes(cuisine));
  const found = chosen
    ? restaurants.filter(other => other !== chosen && isAlike(other))
    : restaurants.filter(({ name, cuisines, locality }) =>
        [name, locality, ...cuisines].some(text => has(text, query ?? '')),
      );
  const { page, first, next } = pageFrom(found, pageOffset);
  const request = requestId();

  const results = (list: Restaurant[], from: number, isSimilar = false) =>
    list.map((restaurant, at) => {
      const { indexOfRxInListing, ...tile } = listed(restaurant, asker, from + at);
      return {
        ...tile,
        data: { ...tile.data, type: isSimilar ? 'similar-restros' : '', rId: chosen?.id, requestId: request },
        styles: {},
      };
    });
  const title = (text: string) => widget('HeaderTitle', { title: text });

  return {
    requestId: request,
    data: [
      ...(chosen && first === 0 ? [...results([chosen], 1), title('Similar restaurants')] : []),
      ...(!chosen && first === 0 && page.length ? [title(`${inWords(found.length)} for “${query}”`)] : []),
      ...results(page, first + 1, !!chosen),
    ],
    pageOffset: next && {
      nextOffset: next.nextOffset,
      widgetOffset: {
        mervanYelvoExplorationCuisineWidget: next.nextOffset,
        mervanYelvoSearchDynamicHeader: '',
      },
    },
  };
}

export function preSearchLanding(args: { latitude?: number; longitude?: number }, asker: Asker) {
  const place = {
    latitude: args.latitude ?? asker.place.latitude,
    longitude: args.longitude ?? asker.place.longitude,
  };
  const top = cuisinesOf(RESTAURANTS)
    // Only names that fit on one line below a small picture.
    .filter(([name]) => name.length < 9)
    .sort(([, one], [, other]) => other - one)
    .slice(0, 8);
  const restaurants = restaurantsNear(place);
  return {
    data: [
      ...(restaurants.length ? [nearby(restaurants, { ...asker, place })] : []),
      widget('GridWidget_ImageInfoLayoutCard', {
        showMore: false,
        layout: { rows: 2, columns: 4 },
        layoutStyle: {
          imageContainerStyle: { marginTop: 16, marginBottom: 16 },
          imageStyle: { marginLeft: 8, marginRight: 8 },
        },
        header: heading('Popular cuisines'),
        data: top.map(([name]) => ({
          id: name,
          imageId: dishPicture(
            RESTAURANTS.find(({ cuisines }) => cuisines.includes(name))?.dishes[0] ?? 'thali',
            'cuisine',
          ),
          action: link(`exploration/cuisine/${encodeURIComponent(name)}`, name),
        })),
        style: points(83, 83),
      }),
    ],
  };
}
