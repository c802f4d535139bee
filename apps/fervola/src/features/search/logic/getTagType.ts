import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';

const { RESTAURANTTYPE_TYPE, RESTAURANTCATEGORY_TYPE_UI, AMBIENCE_TAGS, AMBIENCE_TAGS_UI } =
  SEARCH_RESULT_TYPE;
const LABELS: Record<string, string> = {
  [RESTAURANTTYPE_TYPE]: RESTAURANTCATEGORY_TYPE_UI,
  [AMBIENCE_TAGS]: AMBIENCE_TAGS_UI,
};

/** How a diner reads what kind of thing a suggestion is. */
export const getTagType = (type?: string | null) => LABELS[type ?? ''] ?? type;
