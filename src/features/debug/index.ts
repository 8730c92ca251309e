export { ComponentGallery } from './gallery/ComponentGallery';
