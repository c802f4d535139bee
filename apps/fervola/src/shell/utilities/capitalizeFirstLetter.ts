export function capitalizeFirstLetter<Text extends string | null | undefined>(text: Text) {
  return text ? text.charAt(0).toUpperCase() + text.slice(1) : text;
}
