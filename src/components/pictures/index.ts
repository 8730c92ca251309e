export { toGoogleUri } from './addresses';
export { ImageSources, SharingImageSources } from './ImageSources';
export { preloadAppImages, preloadImages, preloadOnboardingImages } from './preloadImages';
