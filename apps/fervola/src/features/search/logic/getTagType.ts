import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';

const { RESTAURANTTYPE_TYPE, RESTAURANTCATEGORY_TYPE_UI, AMBIENCE_TAGS, AMBIENCE_TAGS_UI } =
  SEARCH_RESULT_TYPE;
const LABELS: Record<string, string> = {
  [RESTAURANTTYPE_TYPE]: RESTAURANTCATEGORY_TYPE_UI,
  [AMBIENCE_TAGS]: AMBIENCE_TAGS_UI,
};

/** The name of a suggestion's type, as the diner reads it. */
export const getTagType = (type?: string | null) => LABELS[type ?? ''] ?? type;
