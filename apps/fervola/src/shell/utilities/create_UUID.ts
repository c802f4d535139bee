/** A UUID made from the time and `Math.random`. */
export function create_UUID() {
  let time = Date.now();
  return 'xxxxxxxx-xxxx-xxxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, place => {
    const digit = Math.floor((time + Math.random() * 16) % 16);
    time = Math.floor(time / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}
