import { getImageKitImageUrl, IK_PROPS } from '../media/mediaServices';

type Review = { rating: number; imageId?: string; text?: string };

/** The review's photo; without one, and without a text, a picture of its stars. */
export function getImageDetailForSubmittedReviewMsg({ rating, imageId, text }: Review) {
  if (imageId) {
    return getImageKitImageUrl({
      id: imageId,
      cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
      transformations: { format: 'auto' },
    });
  }
  return text ? '' : `static-assets/${rating}-star-rating`;
}
