export function getProductPath(id: string, slug: string, variantId?: string): string {
  const path = `/products/${id}/${slug}`;
  return variantId ? `${path}/?variantId=${variantId}` : path;
}
