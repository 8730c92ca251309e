export { DebugDrawer } from './drawer/DebugDrawer';
export { ComponentGallery } from './gallery/ComponentGallery';
