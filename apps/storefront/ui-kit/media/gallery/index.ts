export { ImageGallery } from './ImageGallery';
export { ImageGalleryHeader } from './ImageGalleryHeader';
export { ImageGalleryList } from './ImageGalleryList';
