export function getRestroWishlisted(isFavourite: unknown) {
  return { wishlisted: isFavourite === true ? 'true' : 'false' };
}

export function getActionForWishlisting(wasWishlisted?: boolean | null) {
  return wasWishlisted ? 'removed' : 'added';
}

export function getRestroWishlistedData(
  restaurant_id?: string | null,
  wasWishlisted?: boolean | null,
  widget_title?: string | null,
) {
  return { restaurant_id, widget_title, action: getActionForWishlisting(wasWishlisted) };
}
