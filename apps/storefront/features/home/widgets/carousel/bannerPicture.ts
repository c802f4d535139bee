/** Height by width, unless the widget says otherwise. */
export const BANNER_RATIO = 0.93;

export const bannerPicture = <Id>(id: Id, width: number, ratio: number) => ({
  id,
  width,
  height: ratio * width,
});
