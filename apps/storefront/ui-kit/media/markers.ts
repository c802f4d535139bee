import type { Transformation } from './transformations';

/** As a child of a picture, each of these elements adds a transformation to the request for the picture. */
export const ImagekitTransformation = (_step: Transformation) => null;
export const CTransformation = (_step: Transformation) => null;
