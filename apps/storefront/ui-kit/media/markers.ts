import type { Transformation } from './transformations';

/** Drawn as a child of a picture, each asks the picture's media service for one more step. */
export const ImagekitTransformation = (_step: Transformation) => null;
export const CTransformation = (_step: Transformation) => null;
